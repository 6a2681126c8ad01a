export { OnBoardingModule } from './OnBoardingModule';
