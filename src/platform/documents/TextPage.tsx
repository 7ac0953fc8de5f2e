"use dom";

import type { DOMProps } from "expo/dom";
import { useEffect, useEffectEvent } from "react";
import { fromBase64 } from "./fromBase64";
import * as pdf from "./pdf";
import { readText } from "./readText";

interface Props {
  dom?: DOMProps;
  readBase64(): Promise<string>;
  onProgress(share: number): Promise<void>;
  onText(text: string): Promise<void>;
  onError(message: string): Promise<void>;
}

/** Runs in a web view, where phones have a browser's means, and draws nothing. */
export default function TextPage(props: Props) {
  const getProps = useEffectEvent(() => props);
  useEffect(() => {
    const { readBase64, onProgress, onText, onError } = getProps();
    const read = async () => readText(pdf, fromBase64(await readBase64()), { onProgress });
    read().then(onText, (failure) => onError(String(failure)));
  }, []);
  return null;
}
