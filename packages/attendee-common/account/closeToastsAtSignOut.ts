import { closeAllToasts } from 'pellucine';
import { onUserLeft } from './accountScope';

// This file exports nothing, so that inline requires can't defer loading it.
onUserLeft(() => closeAllToasts());
