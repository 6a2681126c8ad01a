/*
 * Holds the interests picked so far and, beside them, what was changed. The two are separate
 * because an unselected interest leaves the list but must still be known as an "unsave". Each
 * press builds on the state before it, so quick presses add up.
 */
import { onUserLeft } from 'attendee-common';
import { useEffect, useState } from 'react';
import type { Interest } from '../data/Interest';

interface Selection {
  selectedInterests: readonly Interest[];
  /** What the presses have changed, by the interest's id; the latest press counts. */
  interestChanges: ReadonlyMap<string, 'save' | 'unsave'>;
}

export function useInterestSelection() {
  const [selection, setSelection] = useState(EMPTY);

  // The next user must not inherit these picks. What onUserLeft returns becomes the effect's
  // cleanup.
  useEffect(() => onUserLeft(() => setSelection(EMPTY)), []);

  return {
    ...selection,
    selectInterest: (interest: Interest) => setSelection(before => change(before, interest, 'save')),
    clearSelection: () => setSelection(EMPTY),
    unselectInterest: (interest: Interest) => setSelection(before => change(before, interest, 'unsave')),
  };
}

/**
 * Every reset shares this object, so change has to copy the map and the list and never write to
 * them.
 */
const EMPTY: Selection = { selectedInterests: [], interestChanges: new Map() };

function change(before: Selection, interest: Interest, to: 'save' | 'unsave'): Selection {
  // Taking the interest out first prevents duplicates; selecting it again moves it to the end.
  const others = before.selectedInterests.filter(({ id }) => id !== interest.id);
  return {
    selectedInterests: to === 'save' ? [...others, interest] : others,
    interestChanges: new Map(before.interestChanges).set(interest.id, to),
  };
}
