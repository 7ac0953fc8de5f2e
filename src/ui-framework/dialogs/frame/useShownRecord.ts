import { useEffect } from "react";
import type { LightBoxRecords } from "../../models/ObservableLightBox";
import type { ObservableScreen } from "../../models/ObservableScreen";
import type { LightBoxViewProps } from "./LightBoxViewProps";

const shown = new WeakMap<ObservableScreen, LightBoxRecords[keyof LightBoxRecords] | null>();

/**
 * The record that this light box draws. Once another light box takes its place, the model holds the record of
 * that one: this one keeps its own while it fades out, and calls its own `onClose` at the end.
 */
export function useShownRecord<Name extends keyof LightBoxRecords>(
  name: Name,
  { observableLightBox, observableScreen }: LightBoxViewProps,
): LightBoxRecords[Name] | null {
  // Most records are plain fields: the count says when to read them again.
  const isHidden = observableLightBox.renderCount === -1;
  if (observableLightBox.componentId === observableScreen.componentId)
    shown.set(observableScreen, observableLightBox[name] as LightBoxRecords[Name] | null);
  useEffect(() => () => shown.get(observableScreen)?.onClose?.(), [observableScreen]);
  return isHidden ? null : ((shown.get(observableScreen) ?? null) as LightBoxRecords[Name] | null);
}

/** The record of an open dialog, also of one that another stands over. Some have only what their opener left. */
export const getShownDialog = ({ observableLightBox, observableScreen }: LightBoxViewProps) =>
  (shown.get(observableScreen) ?? observableLightBox.dialog) as LightBoxRecords["dialog"] | null;
