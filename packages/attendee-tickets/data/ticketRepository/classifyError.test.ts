/*
 * Checks one failure after another by its message, code or status; a number under `status_code` is
 * not read as a status, so that case stays unknown.
 */
import { classifyError } from './classifyError';

it.each([
  [new Error('The request TIMEOUT was reached'), 'timeout'],
  [new TypeError('Network request failed'), 'network'],
  [{ code: 'ETIMEDOUT' }, 'timeout'],
  [{ code: 'ENOTFOUND' }, 'network'],
  [{ response: { status: 403 } }, 'auth'],
  [{ status: 404 }, '4xx'],
  [{ response: { status: 503 } }, '5xx'],
  [{ status_code: 503 }, 'unknown'],
  [undefined, 'unknown'],
])('takes %j for a failure of the kind "%s"', (error, kind) => {
  expect(classifyError(error)).toBe(kind);
});
