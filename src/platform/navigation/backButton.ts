import { BackHandler } from "react-native";
import { Navigation } from "./Navigation";

/** On the root the press goes on to the system, which leaves the app. */
export function connectBackButton(): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", () => Navigation.goBack());
  return () => subscription.remove();
}
