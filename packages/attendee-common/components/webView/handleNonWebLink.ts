import { Logger } from '../../logger/Logger';
import { openAddress } from '../../requests/openAddress';

/**
 * Opens a mail or phone link of a page in its app, and ignores others that lead out of the web: a web view would show
 * an error in place of the page. Returns false for a web address, which is left to the view.
 */
export function handleNonWebLink(url: string): boolean {
  if (/^(https?|about|data|blob):/i.test(url)) return false;
  openAddress(url, 'mailto', 'tel').catch(error => Logger.log('A link of a web page was not opened', error));
  return true;
}
