import { useState } from "react";
import { View } from "react-native";
import { ObservableExpTopBar } from "../models/ObservableExpTopBar";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { usePalette, useTheme } from "../styles/ThemeContext";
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

export function GalleryTopBars() {
  const theme = useTheme();
  const { surface } = usePalette();
  const [topBars] = useState(createTopBars);
  return (
    <View style={{ backgroundColor: surface }}>
      {topBars.map((topBar, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <AnyTopBar key={index} topBar={topBar} styles={topBarStyles[theme]} />
      ))}
    </View>
  );
}
