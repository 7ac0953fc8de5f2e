/*
 * Shows four top bars below each other: one with points, two with a title or progress, and one
 * that can be pressed. Their models are built once and kept in state, and a common view draws
 * whichever kind it is given.
 */
import { useState } from "react";
import { View } from "react-native";
import { ObservableExpTopBar } from "../models/ObservableExpTopBar";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { usePalette } from "../styles/ThemeContext";
import { AnyTopBar } from "../top-bar/AnyTopBar";
import { createBackButton } from "../top-bar/createBackButton";

const onPress = () => {};

function createTopBars() {
  const points = new ObservableExpTopBar({ onPressCheckIn: onPress, onPressCoin: onPress });
  // Object.assign writes through setters, so these sample figures reach the model as ordinary
  // property writes after construction.
  Object.assign(points, { xp: 930, coin: 1250, streak: 12, fillValue: 62, isCheckedIn: false });
  // One back button is shared by the three bars that have a left side.
  const left = createBackButton(onPress);
  return [
    points,
    new ObservableTitleTopBar({ title: "Weather", left }),
    new ObservableTitleTopBar({ left, fillValue: 40 }),
    new ObservableTouchableTopBar({ testID: "LANGUAGE_BTN", text: "English", icon: "US", left, onPress }),
  ];
}

export function GalleryTopBars() {
  const { surface } = usePalette();
  const [topBars] = useState(createTopBars);
  return (
    <View style={{ backgroundColor: surface }}>
      {topBars.map((topBar, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <AnyTopBar key={index} topBar={topBar} />
      ))}
    </View>
  );
}
