import { createContext } from 'react';

/** The id of the native container that holds the current root; absent outside every container. */
export const IdentifierContext = createContext<string | undefined>(undefined);
