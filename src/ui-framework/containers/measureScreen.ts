import { runInAction } from "mobx";
import { display } from "@/platform/display";
import type { ObservableScreen } from "../models/ObservableScreen";

/** Takes the size of the app's window, which is smaller than the device's screen in a browser and in split view. */
export function measureScreen({ screenLayout }: ObservableScreen): void {
  const { width, height } = display.getSize().window;
  if (screenLayout.width === width && screenLayout.height === height) return;
  runInAction(() => screenLayout.update(width, height));
}
