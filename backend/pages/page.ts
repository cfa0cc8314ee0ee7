/**
 * Gives the other pages their HTML frame, their escaping and their forms. Field names, values and
 * form addresses are escaped here, so they are passed raw.
 */
export type Fields = Record<string, string>;

/**
 * Writes a sign as its character number: '<' becomes '&#60;'.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

export const hiddenFields = (fields: Fields) =>
  Object.entries(fields)
    .map(([name, value]) => `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`)
    .join('');

export const hiddenForm = (action: string, fields: Fields) =>
  `<form method="post" action="${escapeHtml(action)}">${hiddenFields(fields)}</form>`;

/** A form that sends itself. It leaves a phone's web view the time to read it first. */
export const forwardingForm = (action: string, fields: Fields) =>
  `${hiddenForm(action, fields)}<script>onload = () => setTimeout(() => document.forms[0].submit(), 100)</script>`;

/**
 * Title, body and style are inserted unescaped; callers escape what they put in.
 */
export const page = (title: string, body: string, style = '') => `<!DOCTYPE html>
<html lang="tr">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title><style>${style}</style></head>
<body>${body}</body>
</html>`;
