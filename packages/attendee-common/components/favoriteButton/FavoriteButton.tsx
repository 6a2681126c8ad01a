import { useState } from 'react';
import { HeartButton } from './HeartButton';

interface Props {
  isAuthenticated: boolean;
  isBookmarked: boolean;
  onPressBookmark: () => void;
}

/** A heart that turns over at once when a signed-in user presses it, and follows its caller. */
export function FavoriteButton({ isAuthenticated, isBookmarked, onPressBookmark }: Props) {
  const [isSaved, setIsSaved] = useState(isBookmarked);
  const [lastProp, setLastProp] = useState(isBookmarked);
  if (isAuthenticated && lastProp !== isBookmarked) {
    setLastProp(isBookmarked);
    setIsSaved(isBookmarked);
  }

  function press() {
    if (isAuthenticated) setIsSaved(!isSaved);
    onPressBookmark();
  }
  return <HeartButton isSaved={isSaved} onPress={press} />;
}
