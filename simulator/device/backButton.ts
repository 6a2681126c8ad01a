type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];

/** Android's back button: the handler that was added last is asked first, until one takes the press. */
export const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    handlers.push(handler);
    return {
      remove() {
        const index = handlers.indexOf(handler);
        if (index >= 0) handlers.splice(index, 1);
      },
    };
  },
  exitApp() {},
};

/** Answers whether the app took the press. As on a phone, the window of an open sheet gets it before all handlers. */
export function pressBack(): boolean {
  const press = new KeyboardEvent('keydown', { key: 'Escape', cancelable: true });
  return !document.dispatchEvent(press) || [...handlers].reverse().some(handler => handler());
}
