import { type QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { LoadingArea } from 'attendee-common';
import { ThemeProvider, VStack } from 'pellucine';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOrderDetails } from '../data/orderQueries/useOrderDetails';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { HeaderNavigation } from '../screenFrame/HeaderNavigation';
import { useStepBack } from '../screenFrame/useStepBack';
import { useRetryOrder } from './useRetryOrder';

interface Props extends ContentProps {
  /** Names the screen to screen readers. */
  label: string;
  queryClient: QueryClient;
}

/** A screen about one order: around its content there are the way back, and another try after a failure. */
export function OrderPage({ label, queryClient, ...content }: Props) {
  return (
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <View accessibilityLabel={label} style={styles.screen}>
          <Content {...content} />
        </View>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

interface ContentProps {
  orderId: string;
  /** Stands in for the content while the order loads. */
  placeholder: ReactNode;
  /** Reports each retry under this screen name, with how the order had failed. */
  reportsRetryAs?: string;
  children: (order: ClientOrder) => ReactNode;
}

function Content({ orderId, placeholder, reportsRetryAs, children }: ContentProps) {
  const stepBack = useStepBack();
  const retry = useRetryOrder(orderId);
  const { orderDetail, loading, flow, isConnected, storageResult, networkResult } = useOrderDetails({
    order: orderId,
  });

  if (!loading && !orderDetail) {
    const outcome = { orderId, flow, isConnected, storageResult, networkResult };
    return (
      <ErrorScreen
        navigation={{ goBack: stepBack }}
        showHeader
        centerContent
        retry={retry}
        retryMetadata={reportsRetryAs ? { screen: reportsRetryAs, ...outcome } : undefined}
      />
    );
  }
  return (
    <HeaderNavigation navigateTo={stepBack}>
      <VStack px="$4" pb="$4" space="lg">
        {orderDetail ? children(orderDetail) : <LoadingArea>{placeholder}</LoadingArea>}
      </VStack>
    </HeaderNavigation>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
