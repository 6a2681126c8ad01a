export {
  ClipPath,
  Defs,
  G,
  Image,
  LinearGradient,
  Path,
  Pattern,
  Rect,
  Stop,
  Svg,
  Use,
} from 'react-native-svg';
