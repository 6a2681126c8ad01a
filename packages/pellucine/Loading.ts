export { ContentLoader } from './kit/loading/ContentLoader';
export { Circle, Rect } from './kit/loading/shapes';
