/*
 * Draws the row of tabs and turns presses into navigation. The bar's look comes from the tabs
 * layout and the front screen of the selected tab; a tab's look comes from the layout and the root
 * screen of its stack. A press on another tab only sets `currentTabIndex`, and the selection moves
 * when a new `index` arrives as a prop, since nothing here holds state. A press on the selected
 * tab takes its stack back to the root.
 */
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { mergeDeep } from "./mergeDeep";
import { Navigation } from "./Navigation";
import { frontId, type Route } from "./routes";
import type { BottomTabOptions, NavigationIcon, TabsLayout } from "./types";
import { useOptions, useOwnOptions } from "./useOptions";

interface Props {
  tabs: TabsLayout;
  /**
   * In the same order as `tabs.children`: the route at position 2 takes its tab options from
   * `tabs.children[2]`.
   */
  routes: Route[];
  index: number;
}

export function BottomTabBar({ tabs, routes, index }: Props) {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const bar = useOptions(tabs.id).bottomTabs;
  // The screen in front decides whether it wants the bar, and may colour it.
  const options = mergeDeep(bar, useOwnOptions(frontId(routes[index])).bottomTabs);
  // Only an explicit `false` hides the bar. The return has to stay below the hooks, which must run
  // in the same order on each render.
  if (options.visible === false) return null;

  return (
    <View
      testID={tabs.id}
      role="tablist"
      style={[
        styles.bar,
        { paddingBottom: insets.bottom, paddingLeft: insets.left, paddingRight: insets.right },
        { backgroundColor: options.backgroundColor, borderTopColor: options.borderColor ?? "#8884" },
      ]}
    >
      {routes.map((route, position) => (
        <Tab
          key={route.key}
          rootId={(route.state?.routes[0] ?? route).params?.id ?? ""}
          tab={tabs.children[position]?.options.bottomTab}
          isSelected={position === index}
          isWide={options.wideFrom !== undefined && width >= options.wideFrom}
          iconColor={options.iconColor}
          selectedColor={options.selectedColor}
          hasLabel={options.titleDisplayMode !== "alwaysHide"}
          onPress={(rootId) =>
            position === index
              ? Navigation.popToRoot(rootId)
              : Navigation.mergeOptions(tabs.id, { bottomTabs: { currentTabIndex: position } })
          }
        />
      ))}
    </View>
  );
}

interface TabProps {
  /**
   * The first screen of the tab's stack, or the tab's own route while that has no nested state.
   * Empty when there is no id.
   */
  rootId: string;
  tab: BottomTabOptions | undefined;
  isSelected: boolean;
  /**
   * Puts the label beside the icon. With `wideFrom` at 600, a window of 600 is wide already;
   * without `wideFrom`, none is.
   */
  isWide: boolean;
  iconColor: string | undefined;
  selectedColor: string | undefined;
  hasLabel: boolean;
  onPress(rootId: string): void;
}

function Tab(props: TabProps) {
  const { rootId, tab, isSelected, isWide, iconColor: idleColor, selectedColor, hasLabel, onPress } = props;
  // The root screen's own options come last, after the layout's, as the front screen's do for the
  // bar.
  const options = mergeDeep(useOptions(rootId).bottomTab, tab, useOwnOptions(rootId).bottomTab);
  const text = typeof options.text === "function" ? options.text() : options.text;
  // The bar's colour goes first for the selected tab, but the tab's own goes first for an idle
  // one. If the bar says red and the tab blue for both, the icon is red when selected and blue
  // when not.
  const iconColor = isSelected
    ? (selectedColor ?? options.selectedIconColor)
    : (options.iconColor ?? idleColor ?? options.textColor);
  return (
    <Pressable
      testID={options.testID}
      role="tab"
      aria-selected={isSelected}
      aria-label={text}
      style={[styles.tab, isWide ? styles.wideTab : undefined]}
      onPress={() => onPress(rootId)}
    >
      <Icon
        icon={(isSelected ? options.selectedIcon : undefined) ?? options.icon}
        color={iconColor ?? "#545A70"}
      />
      {hasLabel ? (
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[
            isWide ? styles.wideLabel : styles.label,
            { color: isSelected ? (selectedColor ?? options.selectedTextColor) : options.textColor },
            // The named font brings its own weight.
            options.fontFamily ? { fontFamily: options.fontFamily, fontWeight: "normal" } : undefined,
          ]}
        >
          {text}
        </Text>
      ) : null}
    </Pressable>
  );
}

/**
 * A string names a registered view, which is drawn in the given colour; other icons are image
 * sources and get tinted. A name without a view draws nothing, and the label stays.
 */
function Icon({ icon, color }: { icon: NavigationIcon | undefined; color: string }) {
  if (!icon) return null;
  if (typeof icon !== "string") return <Image source={icon} style={styles.icon} tintColor={color} />;
  const Drawn = Navigation.getView(icon);
  return Drawn ? <Drawn color={color} size={24} /> : null;
}

/**
 * Tabs share the width evenly, but wide ones stop at 160: in a bar of 1000, five take up 800 and
 * sit in the middle.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", justifyContent: "center", borderTopWidth: StyleSheet.hairlineWidth },
  tab: { flex: 1, minHeight: 50, alignItems: "center", justifyContent: "center", gap: 2 },
  wideTab: { flexDirection: "row", maxWidth: 160, gap: 10 },
  icon: { width: 24, height: 24 },
  label: { fontSize: 11, lineHeight: 14, fontWeight: "600" },
  wideLabel: { fontSize: 14, lineHeight: 20, fontWeight: "600" },
});
