/*
 * Fills the slots of `HeaderFrame` with the guide's cover, its title and the toggle that leads to
 * the immersive view. The title's line breaks come from the caller and are passed on as defaults;
 * no setter is given to the title, so new measurements are not reported from here.
 */
import { useT } from 'attendee-common';
import { Image, StyleSheet } from 'react-native';
import type { DisplayGuide } from '../../../data/model/Guide';
import { Colors } from '../../../styles/Colors';
import { trackEvent } from '../../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../../telemetry/heapEvents';
import { guideLabels } from '../../guideLabels';
import { GuideListViewTestId } from '../GuideListViewTestId';
import { HeaderFrame } from './HeaderFrame';
import { HeaderTitle } from './HeaderTitle';
import { ImmersiveToggle } from './ImmersiveToggle';

interface Props {
  guide: DisplayGuide;
  titleTextLines: readonly string[];
  onBack: () => void;
  onOpenImmersiveView: () => void;
}

export function GuideListHeader({ guide, titleTextLines, onBack, onOpenImmersiveView }: Props) {
  const t = useT();
  // With no events, `events[0]` is undefined and the toggle gets no cover, so it shows its icon
  // alone.
  const { guideId, name, coverImage, titleBackgroundGradient, events } = guide;

  // The click is tracked before the callback runs, so the event is sent while the list is still
  // the current view.
  function openImmersiveView() {
    trackEvent({
      action: HEAP_EVENTS.BACK_TO_IMMERSIVE_PLAY_GUIDE_CLICK,
      params: { jubrelId: guideId, jubrelName: name, pageArea: HEAP_SCREENS.LIST_VIEW },
    });
    onOpenImmersiveView();
  }

  return (
    <HeaderFrame
      onBack={onBack}
      background={
        <Image
          testID={GuideListViewTestId.Jubrel.Background}
          accessible
          accessibilityRole="image"
          accessibilityLabel={guideLabels.cover(t)}
          source={{ uri: coverImage.mediaUrl }}
          resizeMode="cover"
          style={styles.cover}
        />
      }
      title={<HeaderTitle name={name} gradient={titleBackgroundGradient} defaultTextLines={titleTextLines} />}
      toggle={<ImmersiveToggle cover={events[0]?.coverMedia} onPress={openImmersiveView} />}
    />
  );
}

/**
 * The dark colour fills the square until the picture is drawn over it.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', height: '100%', backgroundColor: Colors.Background.Dark },
});
