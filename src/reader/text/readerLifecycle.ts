import type { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";

interface Reader {
  screenDelegate: Pick<ClipboardReaderScreenDelegate, "startTime" | "stopTime" | "stop" | "back">;
}

/** What the screens of texts, scans and documents all do when they come and go. */
export const readerLifecycle = {
  onAppear: ({ screenDelegate }: Reader) => screenDelegate.startTime(),
  onDisappear: ({ screenDelegate }: Reader) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }: Reader) => screenDelegate.stop(),
  onBack: ({ screenDelegate }: Reader) => {
    screenDelegate.back();
    return true;
  },
};
