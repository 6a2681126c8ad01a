export {
  FlowAlert,
  FlowCheck as Check,
  FlowColumn,
  FlowDivider as Divider,
  FlowErrorScreen as ErrorScreen,
  FlowLoadingScreen as LoadingScreen,
  FlowNavigationBar as NavigationBar,
  FlowNavigationButton as NavigationButton,
  FlowRadioButton as RadioButton,
  FlowSafeAreaView as RefundSafeAreaView,
  FlowTitle as ScreenTitle,
  Spacer,
} from 'attendee-common';
