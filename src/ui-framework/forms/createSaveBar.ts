import { strings } from "@/core/strings/strings";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "../models/ObservableTopBarButton";
import { createBackButton } from "../top-bar/createBackButton";

interface Actions {
  title(): string;
  /** Whether there is something to save. */
  hasChanges(): boolean;
  onBack(): void;
  onSave(): void;
}

/** The top bar of a form that is saved from there. */
export const createSaveBar = ({ title, hasChanges, onBack, onSave }: Actions): ObservableTitleTopBar =>
  new ObservableTitleTopBar({
    title,
    left: createBackButton(onBack),
    right: new ObservableTopBarButton({
      testID: "SAVE_BTN",
      text: strings.save,
      isNeeded: hasChanges,
      onPress: onSave,
    }),
  });
