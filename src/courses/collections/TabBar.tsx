import type { ReactElement } from "react";
import { Animated, type ColorValue, StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  /** The titles of the pages. One without a title is reached through `lastButton`. */
  tabs: readonly string[];
  activeTab: number;
  goToPage(index: number): void;
  /** The page in front; between two pages while they move. */
  scrollValue: Animated.Value;
  containerWidth: number;
  underlineColor: ColorValue;
  activeTextColor: ColorValue;
  inactiveTextColor: ColorValue;
  lastButton?: ReactElement;
}

/** By so much less the line moves per page, to make room for the last button. */
const BUTTON_SHARE = 34;

/** The names of pages that can be swiped, over a line that follows the finger. */
export function TabBar(props: Props) {
  const { tabs, activeTab, goToPage, scrollValue, containerWidth, lastButton } = props;
  const width = containerWidth / tabs.filter(Boolean).length;
  const step = lastButton ? width - BUTTON_SHARE : width;
  return (
    <View style={styles.tabs}>
      <View role="tablist" style={styles.named}>
        {tabs.map((title, index) => {
          const isActive = index === activeTab;
          if (!title) return lastButton ? null : <View key="empty" style={styles.tab} />;
          return (
            <Touchable
              key={title}
              testID={`TAB_${index}`}
              role="tab"
              aria-label={title}
              aria-selected={isActive}
              style={styles.tab}
              onPress={() => goToPage(index)}
            >
              <DefaultText
                numberOfLines={1}
                style={[
                  styles.text,
                  isActive ? styles.active : undefined,
                  { color: isActive ? props.activeTextColor : props.inactiveTextColor },
                ]}
              >
                {title}
              </DefaultText>
            </Touchable>
          );
        })}
      </View>
      {lastButton && tabs.includes("") ? <View style={styles.tabLastButton}>{lastButton}</View> : null}
      <Animated.View
        testID="UNDERLINE"
        style={[
          styles.underline,
          {
            width,
            backgroundColor: props.underlineColor,
            transform: [{ translateX: Animated.multiply(scrollValue, step) }],
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: "row", minHeight: 44, overflow: "hidden" },
  named: { flex: 1, flexDirection: "row" },
  tab: { flex: 1, minHeight: 44, alignItems: "center", justifyContent: "center", paddingHorizontal: 4 },
  tabLastButton: { alignItems: "flex-end", justifyContent: "center" },
  text: { fontSize: 16, lineHeight: 20 },
  active: { fontWeight: "bold" },
  underline: { position: "absolute", left: 0, bottom: 0, height: 4 },
});
