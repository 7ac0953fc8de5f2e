const WEB = /^https?:/i;
/** Empty pages, and those whose content was handed over as text. */
const OWN = /^about:/i;

interface Handlers {
  /** The page wants a web address in a window of its own. */
  onNewWindow(address: string): void;
  /** The page wants another app. It is never started from here: a script can ask as well as a finger. */
  onOtherApp?(address: string): void;
}

/** The props with which a web view loads web pages, and hands nothing to the system by itself. */
export const guardNavigation = ({ onNewWindow, onOtherApp }: Handlers) => ({
  // The library opens every address outside this list in another app, without asking.
  originWhitelist: ["*"],
  onShouldStartLoadWithRequest({ url, isTopFrame }: { url: string; isTopFrame?: boolean }): boolean {
    if (WEB.test(url) || OWN.test(url)) return true;
    // Android doesn't tell which frame asks.
    if (isTopFrame !== false) onOtherApp?.(url);
    return false;
  },
  // Without this, Android gives a new window's address to the system.
  onOpenWindow({ nativeEvent: { targetUrl } }: { nativeEvent: { targetUrl: string } }): void {
    if (WEB.test(targetUrl)) onNewWindow(targetUrl);
    else onOtherApp?.(targetUrl);
  },
});
