/*
 * Builds the top bar button that runs onPress, with one icon for both themes and a label set after
 * construction.
 */
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { browsingStrings } from "../browsingStrings";

export function createFilterButton(onPress: () => void): ObservableTopBarButton {
  const icon = { light: "sliders", dark: "sliders" } as const;
  const button = new ObservableTopBarButton("FILTER_BTN", null, null, onPress, icon);
  button.label = browsingStrings.filter;
  return button;
}
