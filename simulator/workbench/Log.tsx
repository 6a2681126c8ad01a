/*
 * Prints host calls and requests as plain text, one line for each entry. It keeps no state and
 * neither sorts nor shortens the lists.
 */
import type { HostCall } from '../host';
import type { RecordedRequest } from '../services';

/**
 * Both lists arrive already cut and reversed by useSnapshot. A request that has no status yet is
 * shown with an ellipsis in its place.
 */
interface LogProps {
  calls: HostCall[];
  requests: RecordedRequest[];
}

/** What the app asked for lately, newest first. */
export function Log({ calls, requests }: LogProps) {
  return (
    <div className="log">
      <section>
        <h2>Host calls</h2>
        <pre>
          {calls
            .map(
              ({ module, method, args }) =>
                `${module}.${method} ${args.map(arg => JSON.stringify(arg)).join(' ')}`,
            )
            .join('\n')}
        </pre>
      </section>
      <section>
        <h2>Requests</h2>
        <pre>
          {requests
            .map(
              ({ status = '…', method, host, path, data }) =>
                `${status} ${method} ${host}${path} ${JSON.stringify(data)}`,
            )
            .join('\n')}
        </pre>
      </section>
    </div>
  );
}
