/*
 * Shows slides in a horizontal pager with a row of dots below. The parent owns the index: a swipe
 * reports the new place through onIndexChange, and a changed index makes the list glide there. The
 * ref shown holds the slide last reached by scrolling, and comparing it with index keeps the two
 * directions from setting each other off.
 */
import { type ComponentRef, useEffect, useLayoutEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { slidePictures } from "./slidePictures";

export interface Slide {
  /**
   * Also the React key of the slide and its dot, so no two slides may share a text.
   */
  text: string;
  picture: keyof typeof slidePictures;
}

interface Props {
  slides: readonly Slide[];
  index: number;
  onIndexChange(index: number): void;
}

/** Pictures with a sentence each, to be swiped or led through by a button. */
export function Slides({ slides, index, onIndexChange }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  /** The slide that fills the view, which lags behind `index` while one glides in. */
  const shown = useRef(0);
  // Zero until the first layout; the slides take their size from it.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const { outline, text: color } = usePalette();
  const isLying = isLowScreen(useWindowDimensions());
  // Follows an index set from outside. After a swipe, shown already equals index and nothing
  // scrolls.
  useEffect(() => {
    if (width > 0 && shown.current !== index)
      list.current?.scrollTo({ x: index * width, animated: !reducesMotion() });
  }, [index, width]);
  // A phone that is turned stays at its slide.
  useLayoutEffect(() => {
    // The old offset points elsewhere once the width changes: slide 2 lies at 800 with a width of
    // 400, but at 1600 with 800.
    list.current?.scrollTo({ x: shown.current * width, animated: false });
  }, [width]);
  return (
    <View style={styles.fill}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        onScroll={({ nativeEvent }) => {
          // While the view changes size, events may come with a width that the state does not have
          // yet. Dividing by the wrong one would report a wrong slide, and before the first layout
          // it would divide by zero.
          if (Math.abs(nativeEvent.layoutMeasurement.width - width) > 1) return;
          // A slide counts from the halfway point: at width 400, offset 180 gives 0 and offset 250
          // gives 1.
          const next = Math.round(nativeEvent.contentOffset.x / width);
          // Scroll events repeat for the same slide, and a bounce past either end gives a place
          // without a slide.
          if (next === shown.current || !slides[next]) return;
          // Must be set before the parent is told, or the effect above would scroll against the
          // finger.
          shown.current = next;
          onIndexChange(next);
        }}
      >
        {slides.map(({ text, picture }) => (
          <View key={text} style={[styles.slide, isLying && styles.lying, { width, height }]}>
            <DefaultText kind="title" style={[styles.text, isLying && styles.half, { color }]}>
              {text}
            </DefaultText>
            <View style={[styles.picture, isLying && styles.half]}>{slidePictures[picture]}</View>
          </View>
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {slides.map(({ text }, place) => (
          <View
            key={text}
            style={[styles.dot, { backgroundColor: place === index ? paint.accent : outline }]}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The lying and half styles come later in the style arrays and win over the upright ones, so
 * maxHeight keeps the 320 high picture within a low screen.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, gap: 16 },
  slide: { justifyContent: "center", gap: 24, paddingVertical: 8 },
  text: { textAlign: "center" },
  lying: { flexDirection: "row", alignItems: "center", paddingVertical: 0 },
  half: { flex: 1, maxHeight: "100%" },
  picture: {
    flexShrink: 1,
    alignSelf: "center",
    width: "100%",
    maxWidth: 420,
    height: 320,
    overflow: "hidden",
    borderBottomLeftRadius: corners.sheet,
    borderBottomRightRadius: corners.sheet,
  },
  dots: { flexDirection: "row", justifyContent: "center", gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
