/*
 * Keeps a horizontal scroll view and the owner's index in step, in both directions. A new index
 * from outside scrolls to its page, while a swipe reports the page it reaches through
 * onIndexChange. The shown ref records the page last reached, which keeps the two from answering
 * each other in a loop.
 */
import { type ComponentRef, type ReactElement, useEffect, useRef, useState } from "react";
import { Animated, ScrollView, StyleSheet, View } from "react-native";
import { reducesMotion } from "@/ui-framework/styles/animate";

interface TabBarProps {
  activeTab: number;
  goToPage(index: number): void;
  scrollValue: Animated.Value;
  containerWidth: number;
}

interface Props {
  index: number;
  onIndexChange(index: number): void;
  renderTabBar(props: TabBarProps): ReactElement;
  pages: readonly ReactElement[];
}

/** Pages side by side, to be swiped or chosen by name. */
export function SwipePages({ index, onIndexChange, renderTabBar, pages }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  /** The page that fills the view, which lags behind `index` while one glides in, and the width it has. */
  const shown = useRef({ index: 0, width: 0 });
  // Counted in pages, not pixels: 1.5 is halfway between the second and the third.
  const [scrollValue] = useState(() => new Animated.Value(index));
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  useEffect(() => {
    // The first layout counts as a turn too, since the width goes from 0 to its real value, so the
    // starting page appears without gliding.
    const isTurned = shown.current.width !== width;
    shown.current.width = width;
    // A turned device shows the same page.
    if (isTurned) list.current?.scrollTo({ x: index * width, animated: false });
    else if (shown.current.index !== index)
      list.current?.scrollTo({ x: index * width, animated: !reducesMotion() });
  }, [index, width]);
  return (
    <View style={styles.fill}>
      {renderTabBar({ activeTab: index, goToPage: onIndexChange, scrollValue, containerWidth: width })}
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        onScroll={({ nativeEvent }) => {
          // Between two sizes the place says nothing.
          if (width === 0 || nativeEvent.layoutMeasurement.width !== width) return;
          const place = nativeEvent.contentOffset.x / width;
          scrollValue.setValue(place);
          // A page counts as reached from halfway on: at a width of 400, an offset of 190 gives 0
          // and one of 210 gives 1.
          const next = Math.round(place);
          // Pulling past either end can round to a place that has no page, such as -1.
          if (next === shown.current.index || !pages[next]) return;
          // Set before the owner is told, so that the effect finds the new index already shown and
          // does not scroll against the finger.
          shown.current.index = next;
          onIndexChange(next);
        }}
      >
        {pages.map((page, place) => (
          <View key={page.key} aria-hidden={place !== index} style={{ width, height }}>
            {page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
