/*
 * Checks by tag name and measured heights which touched elements hold on to a vertical drag, with
 * plain objects standing in for native views.
 */
import { keepsDrag, type ReadOnlyElement } from './keepsDrag';

/**
 * Content of 900 in 300 leaves 600 to scroll; content of 300 leaves 0, which isn't above the
 * tolerance of 1.
 */
const scrollView = (contentHeight: number) => ({
  tagName: 'RN:ScrollView',
  clientHeight: 300,
  lastElementChild: { clientHeight: contentHeight },
});

test.each([
  ['a list that scrolls', scrollView(900), true],
  ['a scroll view that shows all it has', scrollView(300), false],
  ['a text field', { tagName: 'RN:TextInput' }, true],
  ['a web page', { tagName: 'RN:RNCWebView' }, true],
  ['the window of a sheet above, on Android', { tagName: 'RN:ModalHostView' }, true],
  ['the window of a sheet above, on iOS', { tagName: 'RN:RNSFullWindowOverlay' }, true],
  ['a text', { tagName: 'RN:Paragraph' }, false],
])('%s on a phone', (_, element, keeps) => {
  expect(keepsDrag(element as ReadOnlyElement)).toBe(keeps);
});
