import { Logger } from '../../logger/Logger';
import { openAddress } from '../../requests/openAddress';

/**
 * Whether a page's link leads out of the web. A web view would show an error in place of the page, so mail and phone
 * links open in their apps, and others do nothing.
 */
export function opensElsewhere(url: string): boolean {
  if (/^(https?|about|data|blob):/i.test(url)) return false;
  openAddress(url, 'mailto', 'tel').catch(error => Logger.log('A link of a web page was not opened', error));
  return true;
}
