/*
 * Builds the model of a back button, whose test ID a caller may replace.
 */
import { ObservableTopBarButton } from "../models/ObservableTopBarButton";
import { BACK_ICON } from "./BackButton";

export const createBackButton = (onPress: () => void, testID = "BACK_BTN"): ObservableTopBarButton =>
  new ObservableTopBarButton({ testID, icon: BACK_ICON, onPress });
