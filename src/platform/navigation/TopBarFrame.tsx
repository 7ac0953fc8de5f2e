/*
 * Draws the bar above a screen in one of two layouts that share the same outer frame. If a view is
 * found under the name in the title options, it gets the whole row. Otherwise the row holds the
 * back button and left buttons, the title, and the right buttons. The bar keeps no state of its
 * own: a press goes straight to `Navigation`, which is told the screen and the button, or simply
 * to go back.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Svg, { Path } from "react-native-svg";
import { Navigation } from "./Navigation";
import type { NavigationButton, TopBarOptions } from "./types";

interface Props {
  componentId: string;
  options: TopBarOptions;
}

/** The bar above a screen: a registered view fills it, or it shows a title between its buttons. */
export function TopBarFrame({ componentId, options }: Props) {
  const insets = useSafeAreaInsets();
  const { title, backButton, leftButtons = [], rightButtons = [], background, elevation } = options;
  const CustomTitle = Navigation.getView(title?.component?.name);
  // The insets are padding inside the frame, so the background also fills the strip behind the
  // clock. With a top inset of 47 the bar is at least 47 + 56 = 103 high, plus the border.
  const frame = [
    styles.frame,
    { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right },
    background?.color ? { backgroundColor: background.color } : undefined,
    options.noBorder ? undefined : styles.border,
    elevation ? { elevation } : undefined,
  ];
  // The title text and all buttons are left out here, so the view must draw its own. `componentId`
  // comes after the spread, so `passProps` cannot replace it.
  if (CustomTitle)
    return (
      <View style={frame} testID={options.testID}>
        <View style={styles.row}>
          <View style={title?.component?.alignment === "center" ? styles.centre : styles.fill}>
            <CustomTitle {...title?.component?.passProps} componentId={componentId} />
          </View>
        </View>
      </View>
    );
  // An id must be unique within its list, as it is the React key, and it is also the test id if
  // none is given.
  const buttons = (list: NavigationButton[]) =>
    list.map((button) => (
      <Pressable
        key={button.id}
        testID={button.testID ?? button.id}
        role="button"
        disabled={button.disabled}
        style={[styles.button, button.disabled ? styles.disabled : undefined]}
        onPress={() => Navigation.pressButton(componentId, button.id)}
      >
        <Text style={[styles.buttonText, { color: button.color ?? title?.color }]}>{button.text}</Text>
      </Pressable>
    ));
  // The title is centred between the sides, not in the bar. Two left buttons of 44 make that side
  // 100 wide against 56 on the right, which moves the title 22 to the right.
  return (
    <View style={frame} testID={options.testID}>
      <View style={styles.row}>
        <View style={styles.side}>
          {backButton?.visible ? (
            <Pressable
              testID={backButton.testID}
              role="button"
              aria-label={backButton.accessibilityLabel ?? "Back"}
              style={styles.button}
              onPress={() => Navigation.goBack()}
            >
              <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
                <Path
                  d="M15 18l-6-6 6-6"
                  stroke={backButton.color ?? title?.color ?? "#545A70"}
                  strokeWidth={2}
                  strokeLinecap="round"
                  strokeLinejoin="round"
                />
              </Svg>
            </Pressable>
          ) : null}
          {buttons(leftButtons)}
        </View>
        <Text
          role="heading"
          numberOfLines={2}
          style={[styles.title, { color: title?.color, fontFamily: title?.fontFamily }]}
        >
          {title?.text}
        </Text>
        <View style={[styles.side, styles.end]}>{buttons(rightButtons)}</View>
      </View>
    </View>
  );
}

/**
 * One button of 44 with a padding of 6 on both sides gives the 56 of an empty side, so a single
 * button does not move the title.
 */
const styles = StyleSheet.create({
  frame: { zIndex: 1 },
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: "#8886" },
  row: { minHeight: 56, flexDirection: "row", alignItems: "center" },
  fill: { flex: 1 },
  centre: { flex: 1, alignItems: "center" },
  side: { flexDirection: "row", minWidth: 56, paddingHorizontal: 6 },
  end: { justifyContent: "flex-end" },
  title: { flex: 1, textAlign: "center", fontSize: 19, lineHeight: 26 },
  button: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
  disabled: { opacity: 0.4 },
  buttonText: { fontSize: 14, lineHeight: 20 },
});
