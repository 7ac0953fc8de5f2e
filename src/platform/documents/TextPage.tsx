"use dom";

import type { DOMProps } from "expo/dom";
import { useEffect, useEffectEvent } from "react";
import type { DocumentSource } from "./DocumentSource";
import * as pdf from "./pdf";
import { readSource } from "./readSource";
import { readText } from "./readText";

interface Props extends DocumentSource {
  dom?: DOMProps;
  onProgress(share: number): Promise<void>;
  onText(text: string): Promise<void>;
  onError(message: string): Promise<void>;
}

/** Runs in a web view, where phones have a browser's means, and draws nothing. */
export default function TextPage(props: Props) {
  const getProps = useEffectEvent(() => props);
  // Runs once for each mounting, so another document needs a new mounting, which the `key` in
  // `index.tsx` brings about.
  useEffect(() => {
    const { onProgress, onText, onError, ...source } = getProps();
    const read = async () => readText(pdf, await readSource(source), { onProgress });
    // The failure handler stands beside `onText`, not after it, so it reports failed reading but
    // not a failure of `onText` itself.
    read().then(onText, (failure) => onError(String(failure)));
  }, []);
  return null;
}
