import { createContext } from 'react';

/** The id of the native container that holds the current root; undefined outside a container. */
export const IdentifierContext = createContext<string | undefined>(undefined);
