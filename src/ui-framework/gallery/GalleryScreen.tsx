/*
 * Lays out the shared views on one scrolling screen, in two columns that wrap. The first column
 * holds the controls and the top bars, the second the light box chips and the rows. The screen's
 * own props are handed on to the chips, which need its delegates to open anything.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { columnWidths } from "@/core/theme/measures";
import { defineScreen } from "../containers/defineScreen";
import { Screen } from "../containers/Screen";
import { ObservableExpTopBar } from "../models/ObservableExpTopBar";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { AnyTopBar } from "../top-bar/AnyTopBar";
import { createBackButton } from "../top-bar/createBackButton";
import { GalleryControls } from "./GalleryControls";
import { GalleryLightBoxes } from "./GalleryLightBoxes";
import { GalleryRows } from "./GalleryRows";

/**
 * Gives the top bars a handler where they ask for one, without leading anywhere.
 */
const onPress = () => {};

function createTopBars() {
  const points = new ObservableExpTopBar({ onPressCheckIn: onPress, onPressCoin: onPress });
  // The constructor takes the handlers, and the figures are assigned afterwards. Object.assign
  // writes through setters, so observable properties register these values as ordinary writes.
  Object.assign(points, { xp: 930, coin: 1250, streak: 12, fillValue: 62, isCheckedIn: false });
  const left = createBackButton(onPress);
  return [
    points,
    new ObservableTitleTopBar({ title: "Weather", left }),
    new ObservableTitleTopBar({ left, fillValue: 40 }),
    new ObservableTouchableTopBar({ testID: "LANGUAGE_BTN", text: "English", icon: "US", left, onPress }),
  ];
}

function GalleryTopBars() {
  // The function itself is passed, not its result, so the models are built on the first render and
  // the same ones are kept on later renders.
  const [topBars] = useState(createTopBars);
  return (
    <View>
      {topBars.map((topBar, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <AnyTopBar key={index} topBar={topBar} />
      ))}
    </View>
  );
}

/** All shared views at once, in the theme and size of the window. */
export const GalleryScreenContainer = defineScreen({
  name: ScreenName.GALLERY_SCREEN,
  kind: "tab",
  view: (screen) => (
    <Screen observableScreen={screen.observableScreen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.column}>
          <GalleryControls />
          <GalleryTopBars />
        </View>
        <View style={styles.column}>
          <GalleryLightBoxes {...screen} />
          <GalleryRows />
        </View>
      </ScrollView>
    </Screen>
  ),
});

/**
 * With a basis of 360 each and a gap of 24, two columns need 360 + 24 + 360 = 744 of width; with
 * less, the second wraps below the first. Both grow to share spare room, up to the reading width.
 */
const styles = StyleSheet.create({
  content: { flexDirection: "row", flexWrap: "wrap", gap: 24, paddingVertical: 18 },
  column: { flexGrow: 1, flexBasis: 360, maxWidth: columnWidths.reading, minWidth: 0, gap: 16 },
});
