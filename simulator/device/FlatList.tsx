import type { ReactNode, Ref } from 'react';
import type { FlatListProps } from 'react-native';
import { FlatList as NativeWebFlatList } from 'react-native-web';

type Props = FlatListProps<unknown> & { ref?: Ref<unknown> };

const WebFlatList = NativeWebFlatList as unknown as (props: Props) => ReactNode;

/** On a phone only a finger that drags hides the keyboard. The web's list does it at the app's own scrolling, too. */
export const FlatList = ({ keyboardDismissMode, ...props }: Props) => <WebFlatList {...props} />;
