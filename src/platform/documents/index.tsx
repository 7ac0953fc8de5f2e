/*
 * Keeps the asked readings in a queue outside React, which `getText` fills and
 * `DocumentTextReader` follows. The first in the queue gets a web view; once its promise settles,
 * `getText` takes it out and the next moves up. While no `DocumentTextReader` is mounted, a
 * reading can end only by its signal.
 */
import { useSyncExternalStore } from "react";
import { createSource } from "./createSource";
import { pickPdf } from "./pickPdf";
import TextPage from "./TextPage";
import type { DocumentReadingOptions, Documents } from "./types";

export type { PickedDocument } from "./types";

interface Reading extends DocumentReadingOptions {
  id: number;
  path: string;
  onText(text: string): void;
  onError(message: string): void;
}

let readings: readonly Reading[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

/**
 * The array is replaced, never changed in place, because `useSyncExternalStore` sees a change only
 * in a new object.
 */
function setReadings(next: readonly Reading[]): void {
  readings = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const documents: Documents = {
  pick: pickPdf,
  async getText(path, { onProgress, signal } = {}) {
    // A signal that was aborted earlier sends no event any more, so the listener below would miss
    // it.
    signal?.throwIfAborted();
    const id = ++lastId;
    try {
      return await new Promise<string>((resolve, reject) => {
        signal?.addEventListener("abort", () => reject(signal.reason));
        const onError = (message: string) => reject(new Error(message));
        setReadings([...readings, { id, path, onProgress, onText: resolve, onError }]);
      });
    } finally {
      // Goes by the id, as the same path may be waiting twice.
      setReadings(readings.filter((reading) => reading.id !== id));
    }
  },
};

/** Reads the documents that are asked for, one after the other, in a web view that nobody sees. */
export function DocumentTextReader() {
  const reading = useSyncExternalStore(subscribe, () => readings)[0];
  if (!reading) return null;
  const { id, path, onText, onError } = reading;
  // A document that is too large for the phone ends the page: to begin anew would end it again.
  const fail = () => onError("The page that reads documents has ended.");
  // The key gives each reading a new page. `TextPage` reads only on mounting, so without it the
  // second document would never be read.
  return (
    <TextPage
      key={id}
      dom={{
        useExpoDOMWebView: false,
        onError: fail,
        onRenderProcessGone: fail,
        onContentProcessDidTerminate: fail,
      }}
      {...createSource(path)}
      onProgress={async (share) => reading.onProgress?.(share)}
      onText={async (text) => onText(text)}
      onError={async (message) => onError(message)}
    />
  );
}
