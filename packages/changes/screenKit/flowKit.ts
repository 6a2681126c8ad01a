export {
  FlowErrorScreen as ErrorScreen,
  FlowLoadingScreen as LoadingScreen,
  FlowNavigationBar as NavigationBar,
  FlowNavigationButton as NavigationButton,
  FlowSafeAreaView as ChangesSafeAreaView,
  Spacer,
} from 'attendee-common';
