import { abandonPaymentMethod, startPaymentMethod, stopPaymentMethod } from '../telemetry/traces';
import { isFailure } from './refundService/handleError';
import { getPaymentMethod } from './refundService/refundService';
import { useLookup } from './useLookup';

/** How the order was paid for, in words for the user. */
export const useGetPaymentMethod = (order: string) =>
  useLookup<string>(['paymentMethod', order], () => tracedPaymentMethod(order));

async function tracedPaymentMethod(order: string) {
  startPaymentMethod();
  const result = await getPaymentMethod(order);
  if (isFailure(result)) abandonPaymentMethod();
  else stopPaymentMethod();
  return result;
}
