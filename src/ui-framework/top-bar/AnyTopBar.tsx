/*
 * Picks a component by the model's `kind` and draws title and touchable bars here, both inside
 * `ScreenBar` with button lists at the left and right. The drawing components are observers, so a
 * change to a model field they read redraws them without any action by the screen. Presses go the
 * other way, straight to the `onPress` of the button or bar model.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import { typography } from "@/core/theme/typography";
import { describeProgress } from "../controls/describeProgress";
import { getFlag } from "../controls/getFlag";
import { TouchRest } from "../controls/TouchRest";
import type { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import type { ObservableTopBar } from "../models/ObservableTopBar";
import type { ObservableTopBarButton, TopBarButtons } from "../models/ObservableTopBarButton";
import type { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { BACK_ICON } from "./BackButton";
import { BarButton } from "./BarButton";
import { ExpTopBar } from "./ExpTopBar";
import { ScreenBar } from "./ScreenBar";

const TopBarButtonList = observer(function TopBarButtonList({ buttons }: { buttons: TopBarButtons }) {
  const list = Array.isArray(buttons) ? buttons : buttons ? [buttons] : [];
  // A hidden button leaves an empty place in the string, so showing, hiding or swapping one
  // changes it: with A hidden and B shown it is ",B", and once A appears "A,B". A new text or
  // colour doesn't count.
  const inView = list.map(({ testID, inVisible }) => (inVisible ? "" : testID)).join();
  const [seen, setSeen] = useState({ inView, changes: 0 });
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends this after one round; without it the component would loop. `changes` starts at
  // 0, so nothing is laid over the buttons at first, and each new count is a new key that mounts a
  // fresh `TouchRest`.
  if (seen.inView !== inView) setSeen({ inView, changes: seen.changes + 1 });
  return (
    <>
      {list.map((button) => (
        <TopBarButton key={button.testID} button={button} />
      ))}
      {/* A button that takes the place of the pressed one. */}
      {seen.changes > 0 ? <TouchRest key={seen.changes} /> : null}
    </>
  );
});

const TopBarButton = observer(function TopBarButton({ button }: { button: ObservableTopBarButton }) {
  const { testID, text, icon, label, color, disabled, inVisible } = button;
  if (inVisible) return null;
  // An icon alone still needs a spoken name: without label and text, the back icon gets the
  // translated word, and another such as "more-vertical" is read as "more vertical". A button
  // without `isNeeded` yields undefined, which isn't false, so it doesn't become quiet.
  return (
    <BarButton
      testID={testID}
      icon={icon}
      text={text}
      label={label ?? text ?? (icon === BACK_ICON ? strings.Back : icon?.replaceAll("-", " "))}
      color={color}
      isQuiet={button.isNeeded?.() === false}
      disabled={disabled}
      onPress={() => button.onPress()}
    />
  );
});

/** Each kind of top bar draws its model in its own way. */
export function AnyTopBar({ topBar }: { topBar: ObservableTopBar }) {
  if (topBar.kind === "exp") return <ExpTopBar topBar={topBar} />;
  if (topBar.kind === "touchable") return <TouchableTopBar topBar={topBar} />;
  // Both checks have narrowed the type by now, so only title models get here.
  return <TitleTopBar topBar={topBar} />;
}

/** Observes by itself: a screen may change its buttons while it is open. */
const TitleTopBar = observer(function TitleTopBar({ topBar }: { topBar: ObservableTitleTopBar }) {
  const { outline } = usePalette();
  const { title, left, right, fillValue } = topBar;
  // A title given as a function is called during the render, so the observables it reads are
  // tracked too and the title follows them.
  const text = typeof title === "string" ? title : title();
  // Without a `fillValue` there is no track, while 0 draws an empty one. The width is held between
  // 0 and 100, so 130 fills the track and -5 leaves it empty, but `describeProgress` gets the
  // value as it is.
  return (
    <ScreenBar
      title={text}
      left={<TopBarButtonList buttons={left} />}
      right={<TopBarButtonList buttons={right} />}
    >
      {fillValue === undefined ? null : (
        <View {...describeProgress(text, fillValue)} style={[looks.track, { backgroundColor: outline }]}>
          <View style={[looks.progress, { width: `${Math.min(Math.max(fillValue, 0), 100)}%` }]} />
        </View>
      )}
    </ScreenBar>
  );
});

const TouchableTopBar = observer(function TouchableTopBar({ topBar }: { topBar: ObservableTouchableTopBar }) {
  const { secondaryText } = usePalette();
  // The text is the part that gives way: it shrinks and is cut to one line, which keeps the flag
  // and the chevron in view when the name is long.
  return (
    <ScreenBar
      left={<TopBarButtonList buttons={topBar.left} />}
      right={<TopBarButtonList buttons={topBar.right} />}
    >
      <Pressable
        testID={topBar.testID}
        role="button"
        style={looks.touchable}
        onPress={() => topBar.onPress()}
      >
        {topBar.icon ? <Picture source={getFlag(topBar.icon)} width={24} /> : null}
        <Text numberOfLines={1} style={[looks.touchableText, { color: secondaryText }]}>
          {topBar.text}
        </Text>
        <Feather name="chevron-down" size={20} color={secondaryText} />
      </Pressable>
    </ScreenBar>
  );
});

/**
 * The radius of 22 is half the least height of 44, which makes the ends round. `overflow` on the
 * track clips the bar inside to its rounded corners.
 */
const looks = StyleSheet.create({
  track: { alignSelf: "stretch", height: 8, borderRadius: 4, overflow: "hidden" },
  progress: { height: 8, borderRadius: 4, backgroundColor: paint.accent },
  touchable: {
    alignSelf: "center",
    maxWidth: "100%",
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 22,
    paddingHorizontal: 16,
  },
  touchableText: { flexShrink: 1, fontFamily: typography.title.fontFamily, fontSize: 14, lineHeight: 20 },
});
