import { type ComponentRef, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { getPalette } from "@/ui-framework/styles/getPalette";

export interface Slide {
  text: string;
  picture: PictureSource;
}

interface Props {
  theme: Theme;
  slides: readonly Slide[];
  index: number;
  onIndexChange(index: number): void;
}

/** Pictures with a sentence each, to be swiped or led through by a button. */
export function Slides({ theme, slides, index, onIndexChange }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  /** The slide that fills the view, which lags behind `index` while one glides in. */
  const shown = useRef(0);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const { accent, outline, text: color } = getPalette(theme);
  useEffect(() => {
    if (width > 0 && shown.current !== index)
      list.current?.scrollTo({ x: index * width, animated: !reducesMotion() });
  }, [index, width]);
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
          const next = Math.round(nativeEvent.contentOffset.x / width);
          if (next === shown.current || !slides[next]) return;
          shown.current = next;
          onIndexChange(next);
        }}
      >
        {slides.map(({ text, picture }) => (
          <View key={text} style={[styles.slide, { width, height }]}>
            <DefaultText kind="title" style={[styles.text, { color }]}>
              {text}
            </DefaultText>
            <Picture source={picture} fit="cover" style={styles.picture} />
          </View>
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {slides.map(({ text }, place) => (
          <View key={text} style={[styles.dot, { backgroundColor: place === index ? accent : outline }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, gap: 16 },
  slide: { justifyContent: "center", gap: 24, paddingVertical: 8 },
  text: { textAlign: "center" },
  picture: {
    flexShrink: 1,
    width: "100%",
    height: undefined,
    aspectRatio: 4 / 3,
    borderRadius: corners.sheet,
  },
  dots: { flexDirection: "row", justifyContent: "center", gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
