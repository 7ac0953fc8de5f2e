import { useState } from "react";
import { View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { ObservableExpTopBar } from "../models/ObservableExpTopBar";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { getPalette } from "../styles/getPalette";
import { AnyTopBar } from "../top-bar/AnyTopBar";
import { createBackButton } from "../top-bar/createBackButton";
import { topBarStyles } from "../top-bar/topBarStyles";

const nothing = () => {};

function createTopBars() {
  const points = new ObservableExpTopBar("", 930, 1250, null, null, false, nothing, nothing);
  points.streak = 12;
  points.fillValue = 62;
  const back = createBackButton(nothing);
  const lesson = new ObservableTitleTopBar("", back, null, true, 40);
  const language = new ObservableTouchableTopBar("LANGUAGE_BTN", "English", "US", nothing, back, null);
  return [points, new ObservableTitleTopBar("Weather", back, null), lesson, language];
}

export function GalleryTopBars({ theme }: { theme: Theme }) {
  const [topBars] = useState(createTopBars);
  const name = theme === Theme.LIGHT ? "light" : "dark";
  return (
    <View style={{ backgroundColor: getPalette(theme).surface }}>
      {topBars.map((topBar, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <AnyTopBar key={index} topBar={topBar} styles={topBarStyles[name]} theme={name} />
      ))}
    </View>
  );
}
