import { ObservableTopBarButton } from "../models/ObservableTopBarButton";
import { BACK_ICON } from "./BackButton";

export function createBackButton(onPress: () => void, testID = "BACK_BTN"): ObservableTopBarButton {
  return new ObservableTopBarButton(testID, null, null, onPress, { light: BACK_ICON, dark: BACK_ICON });
}
