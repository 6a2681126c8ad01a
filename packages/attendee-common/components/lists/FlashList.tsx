import {
  type FlashListRef,
  FlashList as LibraryList,
  type FlashListProps as LibraryProps,
} from '@shopify/flash-list';
import {
  Fragment,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useInsertionEffect,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { ChangeShield, ShieldedItem, useItemsMoved } from '../../interaction/ChangeShield';

export type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';

export interface FlashListProps<Row> extends LibraryProps<Row> {
  ListHeaderComponent?: ReactElement | null;
}

interface Props<Row> extends FlashListProps<Row> {
  ref?: Ref<FlashListRef<Row>>;
}

/**
 * The app's long lists: the library's, whose rows can move under the finger. When rows come above, the row that the user
 * reads stays where it is. At its top, the list shows the new ones. This takes keys that don't contain the index.
 */
export function FlashList<Row>({ ref, renderItem, ListHeaderComponent: header, ...list }: Props<Row>) {
  const { data, keyExtractor } = list;
  // Some keys contain the index, so all are made with the same one.
  const ids = (keyExtractor && data?.map(row => keyExtractor(row, 0))) ?? NO_ITEMS;
  const libraryRef = useRef<FlashListRef<Row>>(null);
  useImperativeHandle(ref, () => libraryRef.current as FlashListRef<Row>);

  const shown = useRef({ data, ids });
  const scrolledPlaces = useRef(0);
  // An insertion effect, because the library moves the list in a layout effect.
  useInsertionEffect(() => {
    const library = libraryRef.current;
    const former = shown.current;
    shown.current = { data, ids };
    scrolledPlaces.current = 0;
    // Only new rows make the library render, which ends the pause.
    if (!library || data === former.data) return;
    const places = placesToFollow(library, former.ids, ids);
    // Keeps the list from moving this once. Turning `maintainVisibleContentPosition` off and on would make phones jump.
    if (places === undefined) library.prepareForLayoutAnimationRender();
    else scrolledPlaces.current = places;
  });

  const isEmpty = !data?.length;
  useEffect(() => {
    const library = libraryRef.current;
    // Behind another screen, Android keeps the offset of a list that has become too short for it.
    if (isEmpty && library && !isAtTop(library)) library.scrollToTop({ animated: false });
  }, [isEmpty]);

  const renderRow: typeof renderItem =
    keyExtractor && renderItem
      ? row => <ReusedView id={keyExtractor(row.item, 0)}>{renderItem(row)}</ReusedView>
      : renderItem;

  return (
    <ChangeShield items={ids} scrolledPlaces={scrolledPlaces}>
      <LibraryList
        {...list}
        ListHeaderComponent={header && <Header>{header}</Header>}
        renderItem={renderRow}
        ref={libraryRef}
      />
    </ChangeShield>
  );
}

/** The list follows only its rows. A header that changes its height moves them all, also while it is out of sight. */
function Header({ children }: { children: ReactElement }) {
  const rowsMoved = useItemsMoved();
  const height = useRef<number>(undefined);

  function followHeight({ nativeEvent }: LayoutChangeEvent) {
    const former = height.current;
    height.current = nativeEvent.layout.height;
    if (former !== undefined && former !== height.current) rowsMoved();
  }

  return <View onLayout={followHeight}>{children}</View>;
}

const NO_ITEMS: readonly never[] = [];

/**
 * The library shows new rows in the views of former ones. A view that was touched starts anew: a finger that is still
 * down on it would press the new row.
 */
function ReusedView({ id, children }: { id: string; children: ReactNode }) {
  const [touchedId, setTouchedId] = useState<string>();
  const [starts, setStarts] = useState(0);
  if (touchedId !== undefined && touchedId !== id) {
    setTouchedId(undefined);
    setStarts(starts + 1);
  }

  function noteTouch() {
    setTouchedId(id);
    return false;
  }

  return (
    <View style={styles.noBox} onStartShouldSetResponderCapture={noteTouch}>
      <ShieldedItem item={id}>
        <Fragment key={starts}>{children}</Fragment>
      </ShieldedItem>
    </View>
  );
}

const styles = StyleSheet.create({ noBox: { display: 'contents' } });

type List = Pick<
  FlashListRef<unknown>,
  'getAbsoluteLastScrollOffset' | 'getFirstItemOffset' | 'computeVisibleIndices'
>;

/** Until the first row begins to leave the screen. The offset alone is wrong after the header has changed its height. */
export const isAtTop = (list: List | null) =>
  !list || list.getAbsoluteLastScrollOffset() <= list.getFirstItemOffset();

/**
 * The library follows the first row in sight. It would follow it past others too, as to a new place in the alphabet:
 * undefined where it must not.
 */
function placesToFollow(list: List, before: readonly string[], after: readonly string[]): number | undefined {
  if (isAtTop(list)) return undefined;
  // Phones move a list that has become too short to its new end. The library's move on top of that could leave it blank.
  if (after.length < before.length) return undefined;
  const { startIndex, endIndex } = list.computeVisibleIndices();
  const [first = -1, ...others] = before.slice(startIndex, endIndex + 1).map(id => after.indexOf(id));
  if (others.some(place => place >= 0 && place < first)) return undefined;
  return first < 0 ? 0 : first - startIndex;
}
