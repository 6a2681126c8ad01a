import { closeAllToasts } from 'pellucine';
import { onAccountChange } from './accountScope';

// This file exports nothing, so that inline requires can't defer loading it.
onAccountChange(() => closeAllToasts());
