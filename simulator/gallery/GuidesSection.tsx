/*
 * Fills the backend with followed guides, signs Maya in and then shows the grid of saved guides,
 * which is mounted only after that.
 */
import { SavedGuidesGrid, useFollowingGuideIds } from 'guides';
import { useEffect, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { host } from '../host';
import { backend, guideCatalogue, people } from '../services';
import { Specimen, Specimens } from './Specimens';
import { Stack } from './Stack';

/** The saved tab's grid, with Maya following three guides. */
export function GuidesSection() {
  const [isPrepared, setPrepared] = useState(false);
  // The order matters: the list of followed guides is in place before the sign-in, and the flag
  // comes last, so SavedGuides never asks for ids before there are some.
  useEffect(() => {
    const { nights, weekend, firstDates } = guideCatalogue;
    backend.guides.state.following[people.maya.id] = [nights, weekend, firstDates].map(each => each.guideId);
    if (!host.state.user) host.signIn(people.maya);
    setPrepared(true);
  }, []);

  return (
    <Specimens title="Saved guides">
      <Specimen name="the saved tab's grid" wide>
        <Stack height={600}>{isPrepared && <SavedGuides />}</Stack>
      </Specimen>
    </Specimens>
  );
}

/**
 * The outer view scrolls sideways, since the inner one is given the full width of the window.
 */
function SavedGuides() {
  const { isLoading } = useFollowingGuideIds();
  // The cards are sized by the window, which is wider than this specimen.
  const { width } = useWindowDimensions();
  return (
    <ScrollView horizontal>
      <ScrollView contentContainerStyle={{ width, padding: 16 }}>
        {!isLoading && <SavedGuidesGrid />}
      </ScrollView>
    </ScrollView>
  );
}
