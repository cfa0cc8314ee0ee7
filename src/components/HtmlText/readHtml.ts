import { Parser } from 'htmlparser2';

import { isWebAddress } from '@/services/isWebAddress';

interface Look {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  /** Always http or https. */
  address?: string;
}

export interface Span extends Look {
  text: string;
}

export interface Block {
  spans: Span[];
  isHeading: boolean;
  /** How many lists it stands in. */
  depth: number;
  /** "•" or "2.", on the first block of a list's item. */
  marker?: string;
}

/** What an open element passes on to all that it holds. */
interface Scope {
  look: Look;
  isHidden?: boolean;
  isHeading?: boolean;
  list?: { depth: number; isNumbered: boolean; next: number };
}

type Attributes = Partial<Record<string, string>>;

const HIDDEN =
  /^(script|style|title|template|noscript|noembed|noframes|iframe|object|svg|math|textarea|select|video|audio)$/;
const BLOCK =
  /^(p|div|h[1-6]|ul|ol|li|d[ltd]|blockquote|section|article|header|footer|aside|address|center|figure|figcaption|details|summary|pre|table|caption|tr|hr)$/;
const CELL = /^t[dh]$/;
// Not `\s`, which would take the non-breaking space too.
const BLANKS = /[ \t\r\n\f]+/g;

function lookOf(tag: string, href = ''): Look {
  if (tag === 'b' || tag === 'strong') return { isBold: true };
  if (tag === 'i' || tag === 'em') return { isItalic: true };
  if (tag === 'u') return { isUnderlined: true };
  return tag === 'a' && isWebAddress(href.trim()) ? { address: href.trim() } : {};
}

const looksAlike = (a: Look, b: Look) =>
  a.isBold === b.isBold && a.isItalic === b.isItalic && a.isUnderlined === b.isUnderlined && a.address === b.address;

function scopeOf(tag: string, { href, start = '' }: Attributes, outer: Scope): Scope {
  const isList = tag === 'ul' || tag === 'ol';
  const next = /^\d+$/.test(start) ? Number(start) : 1;
  return {
    look: { ...outer.look, ...lookOf(tag, href) },
    isHidden: outer.isHidden || HIDDEN.test(tag),
    isHeading: outer.isHeading || /^h[1-6]$/.test(tag),
    list: isList ? { depth: (outer.list?.depth ?? 0) + 1, isNumbered: tag === 'ol', next } : outer.list,
  };
}

/** Takes the blanks and breaks off a block's end, where a browser shows none either. */
function trimmed(block: Block): Block {
  const last = block.spans.findLastIndex(({ text }) => text.trim());
  const spans = block.spans
    .slice(0, last + 1)
    .map((span, at) => (at < last ? span : { ...span, text: span.text.trimEnd() }));
  return { ...block, spans };
}

/**
 * What a fragment of HTML says, as blocks of plain text with their looks. Nothing else of it survives: no element, no
 * handler, no style, and no address but that of a web page. An unknown element gives its text.
 */
export function readHtml(html: string): Block[] {
  const blocks: Block[] = [];
  const outerScopes: Scope[] = [];
  let scope: Scope = { look: {} };
  let block: Block | undefined;
  let marker: string | undefined;

  function write(words: string) {
    const previous = block?.spans.at(-1);
    const isAfterBlank = !previous || previous.text.endsWith(' ') || previous.text.endsWith('\n');
    const text = isAfterBlank ? words.replace(/^ /, '') : words;
    if (scope.isHidden || !text || (!block && !text.trim())) return;
    if (!block) {
      block = { spans: [], isHeading: Boolean(scope.isHeading), depth: scope.list?.depth ?? 0, marker };
      blocks.push(block);
      marker = undefined;
    }
    // The parser hands each entity over by itself: a link with Turkish letters would become many links.
    if (previous && looksAlike(previous, scope.look)) previous.text += text;
    else block.spans.push({ ...scope.look, text });
  }

  new Parser({
    onopentag(tag, attributes) {
      outerScopes.push(scope);
      scope = scopeOf(tag, attributes, scope);
      if (scope.isHidden) return;
      if (BLOCK.test(tag)) block = undefined;
      if (tag === 'li') marker = scope.list?.isNumbered ? `${scope.list.next++}.` : '•';
      if (tag === 'br') write('\n');
    },
    ontext: text => write(text.replace(BLANKS, ' ')),
    onclosetag(tag) {
      if (CELL.test(tag)) write(' ');
      if (BLOCK.test(tag) && !scope.isHidden) block = undefined;
      if (tag === 'li') marker = undefined;
      scope = outerScopes.pop() ?? scope;
    },
  }).end(html);

  return blocks.map(trimmed);
}
