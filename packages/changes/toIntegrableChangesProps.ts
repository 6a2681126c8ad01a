import type { IntegrableChangesProps } from './IntegrableChangesProps';

/** Reads the query of the root's link. Keys and values are not percent-decoded. Throws without an order id. */
export function toIntegrableChangesProps(initialRoute = ''): IntegrableChangesProps {
  const query = initialRoute.split('?')[1];
  if (!query) throw new Error('Invalid URI: missing query string');

  const values = new Map(query.split('&').map(pair => pair.split('=', 2) as [string, string | undefined]));
  const id = values.get('id');
  if (!id) throw new Error('Missing id parameter');
  return {
    id,
    canChange: values.get('canChange') === 'true',
    canTransfer: values.get('canTransfer') === 'true',
  };
}
