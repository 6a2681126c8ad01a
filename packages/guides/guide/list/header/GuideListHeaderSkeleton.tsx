/*
 * Puts a loading block in the background slot of the frame and hides the title row, which still
 * takes part in layout. That is how the invisible title can report its lines through
 * `setTitleLines`.
 */
import { Loading } from 'pellucine';
import type { DisplayGuide } from '../../../data/model/Guide';
import { Colors } from '../../../styles/Colors';
import { HeaderFrame } from './HeaderFrame';
import { HeaderTitle } from './HeaderTitle';
import { ImmersiveToggleSkeleton } from './ImmersiveToggle';

interface Props {
  /**
   * Without a guide, the title is an empty string and the frame is laid out all the same.
   */
  guide?: DisplayGuide;
  onBack: () => void;
  setTitleLines: (lines: string[]) => void;
}

/** Also measures the title, so that the real header shows it from its first frame. */
export function GuideListHeaderSkeleton({ guide, onBack, setTitleLines }: Props) {
  return (
    <HeaderFrame
      hidesTitleRow
      onBack={onBack}
      background={
        <Loading.ContentLoader height="100%" backgroundColor={Colors.Background.Skeleton}>
          <Loading.Rect width="100%" height="100%" />
        </Loading.ContentLoader>
      }
      title={<HeaderTitle name={guide?.name ?? ''} setTextLines={setTitleLines} />}
      toggle={<ImmersiveToggleSkeleton />}
    />
  );
}
