/*
 * Chooses a drawing for a top-bar model by its kind and lays out two of the kinds in a shared
 * frame. Title and touchable bars pass their content as children to Bar, which sets the left and
 * right buttons around it; the exp kind goes straight to ExpTopBar. Styles and theme arrive ready
 * from the caller and are passed down unchanged.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import { getFlag } from "../controls/getFlag";
import type { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import type { ObservableTopBar } from "../models/ObservableTopBar";
import type { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { ExpTopBar } from "./ExpTopBar";
import { TopBarButtonList } from "./TopBarButtonList";
import type { TopBarStyles } from "./topBarStyles";

/**
 * Model is narrowed for each drawing, so a component sees only the fields of its own kind.
 */
interface BarProps<Model> {
  topBar: Model;
  styles: TopBarStyles;
  theme: "light" | "dark";
}

/** Each kind of top bar draws its model in its own way. */
export function AnyTopBar({ topBar, ...rest }: BarProps<ObservableTopBar>) {
  // Comparing kind narrows the union. Whatever is neither exp nor touchable falls through to the
  // title bar, so a new kind needs its own branch above that last return.
  if (topBar.kind === "exp") return <ExpTopBar topBar={topBar} {...rest} />;
  if (topBar.kind === "touchable") return <TouchableTopBar topBar={topBar} {...rest} />;
  return <TitleTopBar topBar={topBar} {...rest} />;
}

interface FrameProps extends BarProps<ObservableTitleTopBar | ObservableTouchableTopBar> {
  children: ReactNode;
}

/** Observes by itself: a screen may change its buttons while it is open. */
const Bar = observer(function Bar({ topBar, styles, theme, children }: FrameProps) {
  // React Native types a colour more widely than a string, while the button list is given a
  // string.
  const color = String(styles.button.color);
  return (
    <View style={looks.row}>
      <View style={looks.side}>
        <TopBarButtonList buttons={topBar.leftButton} theme={theme} color={color} />
      </View>
      <View style={looks.middle}>{children}</View>
      <View style={[looks.side, looks.end]}>
        <TopBarButtonList buttons={topBar.rightButton} theme={theme} color={color} />
      </View>
    </View>
  );
});

/**
 * The heading and the progress track are independent: either can be missing, and with neither the
 * middle stays empty between the buttons.
 */
const TitleTopBar = observer(function TitleTopBar(props: BarProps<ObservableTitleTopBar>) {
  // fillValue is a percentage. The drawn width is held between 0 and 100, so 130 fills the track
  // and -5 leaves it empty; a missing value counts as 0.
  const { title, keyTitle, showProgress, fillValue = 0 } = props.topBar;
  // A title of its own wins over keyTitle, and an empty title counts as none, so the key is then
  // looked up in the strings.
  const text = title || (keyTitle ? strings[keyTitle as keyof typeof strings] : "");
  return (
    <Bar {...props}>
      {text ? (
        <Text role="heading" numberOfLines={2} style={[looks.title, props.styles.title]}>
          {text}
        </Text>
      ) : null}
      {showProgress ? (
        <View
          role="progressbar"
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Math.round(fillValue)}
          style={[looks.track, { backgroundColor: props.styles.track.borderColor }]}
        >
          <View style={[looks.progress, { width: `${Math.min(Math.max(fillValue, 0), 100)}%` }]} />
        </View>
      ) : null}
    </Bar>
  );
});

/**
 * The optional title stands above a rounded button with flag, text and chevron. The press goes
 * through the model as a method call, which keeps its this and uses the handler it has at that
 * moment.
 */
const TouchableTopBar = observer(function TouchableTopBar(props: BarProps<ObservableTouchableTopBar>) {
  const { topBar, styles } = props;
  return (
    <Bar {...props}>
      {topBar.titleText ? <Text style={[looks.title, styles.title]}>{topBar.titleText}</Text> : null}
      <Pressable
        testID={topBar.testID}
        role="button"
        style={[looks.touchable, styles.touchable]}
        onPress={() => topBar.onPress()}
      >
        {topBar.icon ? <Picture source={getFlag(topBar.icon)} width={24} /> : null}
        <Text numberOfLines={1} style={[looks.touchableText, styles.touchable_text]}>
          {topBar.text}
        </Text>
        <Feather name="chevron-down" size={20} color={String(styles.touchable_text.color)} />
      </Pressable>
    </Bar>
  );
});

/**
 * Both sides keep at least 44 points even when empty, which holds the title in the middle while
 * neither side grows wider. The track hides its overflow so that the fill follows the rounded
 * ends, and the touchable text may shrink so that a long one is cut before it pushes out the
 * chevron.
 */
const looks = StyleSheet.create({
  row: { minHeight: 56, flexDirection: "row", alignItems: "center", paddingHorizontal: 6 },
  side: { flexDirection: "row", minWidth: 44 },
  end: { justifyContent: "flex-end" },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 8 },
  title: { fontFamily: config.styles.iosMainFontBold, fontSize: 19, lineHeight: 26, textAlign: "center" },
  track: { alignSelf: "stretch", height: 8, borderRadius: 4, overflow: "hidden" },
  progress: { height: 8, borderRadius: 4, backgroundColor: config.styles.primaryColor },
  touchable: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 22,
    paddingHorizontal: 16,
  },
  touchableText: { flexShrink: 1, fontFamily: config.styles.iosMainFontBold, fontSize: 14, lineHeight: 20 },
});
