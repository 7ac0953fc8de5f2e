import { useEffect, useRef } from "react";
import type { LightBoxRecords } from "../../models/ObservableLightBox";
import type { LightBoxViewProps } from "./LightBoxViewProps";

/**
 * The record that this light box draws. Once another light box takes its place, the model holds the record of
 * that one: this one keeps its own while it fades out, and calls its own `onClose` at the end.
 */
export function useShownRecord<Name extends keyof LightBoxRecords>(
  name: Name,
  { observableLightBox, observableScreen }: LightBoxViewProps,
): LightBoxRecords[Name] | null {
  const shown = useRef<LightBoxRecords[Name] | null>(null);
  // Most records are plain fields: the count says when to read them again.
  const isHidden = observableLightBox.renderCount === -1;
  if (observableLightBox.componentId === observableScreen.componentId)
    shown.current = observableLightBox[name] as LightBoxRecords[Name] | null;
  useEffect(() => () => shown.current?.onClose?.(), []);
  return isHidden ? null : shown.current;
}
