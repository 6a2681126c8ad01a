import { createContext, type ReactNode, use, useState } from 'react';

interface SearchInput {
  /** The text in the search bar before it is submitted. */
  searchInput: string;
  setSearchInput(text: string): void;
}

const SearchInputContext = createContext<SearchInput | undefined>(undefined);

/** Separate from `SearchContext`, so that a keystroke doesn't re-render the lists that read the criteria. */
export function SearchInputProvider({ children }: { children: ReactNode }) {
  const [searchInput, setSearchInput] = useState('');
  return <SearchInputContext value={{ searchInput, setSearchInput }}>{children}</SearchInputContext>;
}

export function useSearchInput(): SearchInput {
  const input = use(SearchInputContext);
  if (!input) throw new Error('useSearchInput must be used within a SearchInputProvider');
  return input;
}
