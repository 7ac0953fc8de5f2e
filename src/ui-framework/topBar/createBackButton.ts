/*
 * Builds the model of a back button, a left chevron in either theme.
 */
import { ObservableTopBarButton } from "../models/ObservableTopBarButton";

export function createBackButton(onPress: () => void): ObservableTopBarButton {
  return new ObservableTopBarButton("BACK_BTN", null, null, onPress, {
    light: "chevron-left",
    dark: "chevron-left",
  });
}
