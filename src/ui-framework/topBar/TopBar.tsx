/*
 * Looks up the screen that belongs to this bar, settles theme and styles, and draws the bar that
 * fits the kind of its model. The screen is kept in React state and set from a layout effect, so
 * the first render shows only an empty row. After that the path runs from TopBar through AnyTopBar
 * to one of three drawings, and the title and touchable ones share Bar as their frame. Styles and
 * theme are worked out once at the top and passed down as props.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type ReactNode, useLayoutEffect, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { config } from "@/core/config/config";
import type { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import type { Services } from "@/core/store/ServiceRegistry";
import { strings } from "@/core/strings/strings";
import type { ObservableScreen } from "../models/ObservableScreen";
import type { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import type { ObservableTopBar } from "../models/ObservableTopBar";
import type { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { ExpTopBar } from "./ExpTopBar";
import { TopBarButtonList } from "./TopBarButtonList";
import { type TopBarStyles, topBarStyles } from "./topBarStyles";

/**
 * The overrides come per theme and may be partial; keys left out keep the defaults.
 */
interface Props extends Services {
  componentId: string;
  passedProps: {
    screenName: ScreenName;
    styles?: { light?: Partial<TopBarStyles>; dark?: Partial<TopBarStyles> };
  };
}

/** Draws the top-bar model of the screen below it. */
export const TopBar = observer(function TopBar(props: Props) {
  const { componentId, observableScreenRegistry, rootStore, passedProps } = props;
  const [screen, setScreen] = useState<ObservableScreen>();
  // The screen is built after its bar, but before either is seen.
  useLayoutEffect(() => {
    // The lookup takes the first match and runs again only when the registry or componentId
    // changes, so the screen has to be in the list when this effect runs. State set in a layout
    // effect is rendered before the next paint, which keeps the empty row from flashing.
    setScreen(observableScreenRegistry.screenList.find((open) => open.componentId === componentId));
  }, [observableScreenRegistry, componentId]);

  // Every theme value other than LIGHT leads to the dark styles.
  const theme = rootStore.themeStore.theme === Theme.LIGHT ? "light" : "dark";
  // Later keys win and whole entries are replaced: an override of button with only a fontSize
  // loses the default colour, so an override should carry all it needs.
  const styles = { ...topBarStyles[theme], ...passedProps.styles?.[theme] };
  // The empty row has the same minimum height of 56 as the frame in Bar, so the content below does
  // not jump when a title or touchable bar arrives.
  if (!screen?.topBar) return <View style={looks.row} />;
  return <AnyTopBar topBar={screen.topBar} styles={styles} theme={theme} />;
});

interface BarProps<Model> {
  topBar: Model;
  styles: TopBarStyles;
  theme: "light" | "dark";
}

/**
 * The order of the checks matters only for the last line: it takes all that the two comparisons
 * have not narrowed away, and rest carries styles and theme along.
 */
function AnyTopBar({ topBar, ...rest }: BarProps<ObservableTopBar>) {
  if (topBar.kind === "exp") return <ExpTopBar topBar={topBar} {...rest} />;
  if (topBar.kind === "touchable") return <TouchableTopBar topBar={topBar} {...rest} />;
  return <TitleTopBar topBar={topBar} {...rest} />;
}

/**
 * Left and right buttons sit in columns of at least 44 points, and the children take the width
 * between them. The right column aligns to its end, so a single button there touches the outer
 * edge.
 */
function Bar({
  topBar,
  styles,
  theme,
  children,
}: BarProps<ObservableTitleTopBar | ObservableTouchableTopBar> & { children: ReactNode }) {
  // The palette colour is turned into a string here because the button list takes no other colour
  // type.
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
}

const TitleTopBar = observer(function TitleTopBar(props: BarProps<ObservableTitleTopBar>) {
  // A model without fillValue shows an empty track rather than a broken width, since the default
  // of 0 enters the clamp below: 40 gives 40%, 250 gives 100%.
  const { title, keyTitle, showProgress, fillValue = 0 } = props.topBar;
  // The literal title comes first; keyTitle is a key into the strings and counts only when title
  // is empty or missing.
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

/** A flag is written as the two letters of its country in a range of their own. */
const toFlag = (countryCode: string) =>
  /^[a-z]{2}$/i.test(countryCode)
    ? String.fromCodePoint(...[...countryCode.toUpperCase()].map((letter) => 0x1f1a5 + letter.charCodeAt(0)))
    : "";

/**
 * The flag is text here, not a picture. For "gb", toFlag adds 0x1f1a5 to the codes of G (0x47) and
 * B (0x42), which gives 0x1f1ec and 0x1f1e7, the pair that is shown as one flag. A code that is
 * not exactly two Latin letters gives an empty string, and trim then removes the space left before
 * the text.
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
        <Text numberOfLines={1} style={[looks.touchableText, styles.touchable_text]}>
          {`${toFlag(topBar.icon ?? "")} ${topBar.text}`.trim()}
        </Text>
        <Feather name="chevron-down" size={20} color={String(styles.touchable_text.color)} />
      </Pressable>
    </Bar>
  );
});

/**
 * The progress fill has no rounding problem at its ends because the track clips it, and flexShrink
 * lets a long text give way to the chevron.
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
    gap: 4,
    borderRadius: 22,
    paddingHorizontal: 16,
  },
  touchableText: { flexShrink: 1, fontFamily: config.styles.iosMainFontBold, fontSize: 14, lineHeight: 20 },
});
