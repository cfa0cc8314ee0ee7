import type { PostedForm } from '@/features/payment/bank/bankVerdict';

import { hiddenForm, page, type Fields } from './page';

/**
 * The web branch's answer to the bank's last post. In a browser it hands the fields to the application around its
 * frame; a phone's web view reads them from the form.
 */
export function returnPage(ownAddress: string, fields: Fields) {
  const inputs = Object.entries(fields).map(([name, value]) => ({ name, value }));
  const forms: PostedForm[] = [{ action: ownAddress, inputs }];
  const message = JSON.stringify(JSON.stringify(forms)).replaceAll('<', '\\u003c');
  return page('Veltora', `${hiddenForm(ownAddress, fields)}<script>parent.postMessage(${message}, '*')</script>`);
}
