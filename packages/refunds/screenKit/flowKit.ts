export {
  FlowErrorScreen as ErrorScreen,
  FlowLoadingScreen as LoadingScreen,
  FlowNavigationBar as NavigationBar,
  FlowNavigationButton as NavigationButton,
  FlowSafeAreaView as RefundSafeAreaView,
  Spacer,
} from 'attendee-common';
