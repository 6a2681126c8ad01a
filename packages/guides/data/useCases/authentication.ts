import { GetAuthenticationService } from '../services/GetAuthenticationService';

export const getAuthStatus = () => GetAuthenticationService.use(service => service.isAuthenticated());

/** Succeeds with the function that ends the subscription. */
export const subscribeToAuthUpdates = (listener: (isAuthenticated: boolean) => void) =>
  GetAuthenticationService.use(service => service.subscribe(listener));
