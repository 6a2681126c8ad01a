import { ImageBackground as NativeImageBackground } from 'react-native';
import { styled } from './styled/styled';

export const ImageBackground = styled(NativeImageBackground, 'ImageBackground');
