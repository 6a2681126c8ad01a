import { RequestError } from './RequestError';

/**
 * What the platform API answers, as a success or a failure.
 * An error can come as an ordinary record that holds `status_code`; every write has to ask for that.
 */
export async function platformAnswer<Answer>(request: Promise<Answer>): Promise<Answer> {
  const answer = await request;
  if (!isErrorRecord(answer)) return answer;
  const { status_code, error_description } = answer;
  throw new RequestError(
    Number(status_code),
    error_description ?? `The platform answered ${status_code}`,
    answer,
  );
}

interface ErrorRecord {
  status_code: number;
  error_description?: string;
}

const isErrorRecord = (answer: unknown): answer is ErrorRecord =>
  typeof answer === 'object' && answer !== null && 'status_code' in answer;
