/*
 * Shows the featured videos as a carousel that turns its own pages until the learner touches or
 * focuses it. The timer only scrolls; the scroll handler works out the page from the position,
 * which moves the dots and, through the effect, starts the wait for the next page. Turning by hand
 * takes the same path, so the index has a single source.
 */
import { type ComponentRef, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { Card } from "@/ui-framework/controls/Card";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CoverCard } from "../items/CoverCard";
import { describeVideo } from "../items/describeVideo";
import { LabelCustom } from "../items/LabelCustom";

interface Props {
  width: number;
  margin: number;
  /** Null while they are loading. */
  highLights: readonly ObservableGoVideo[] | null;
  /** Turns the pages by itself. */
  isMoving: boolean;
  openPopup(video: ObservableGoVideo): void;
}

/** The featured videos, one after the other. */
export function HighLight({ width, margin, highLights, isMoving, openPopup }: Props) {
  const { outline } = usePalette();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [index, setIndex] = useState(0);
  const [isTouched, setTouched] = useState(false);
  // With a width of 390 and a margin of 16 the card is 390 - 32 - 32 = 326 wide, a step is 342,
  // and the height rounds to 184. The step must equal the width of an item with its left margin,
  // or snapping and the page number drift apart.
  const cardWidth = Math.min(width - 2 * margin - PEEK, MAX_WIDTH);
  const step = cardWidth + margin;
  const size = { width: cardWidth, height: Math.round(cardWidth * 0.565) };
  const count = highLights?.length ?? 0;

  // A new index clears the timer and starts another, so each page gets the full delay. Nothing
  // here sets isTouched back to false: after a touch the carousel stays still until it is mounted
  // anew.
  useEffect(() => {
    if (!isMoving || isTouched || count < 2 || reducesMotion()) return;
    // Of three pages, index 1 leads to 2, and index 2 back to 0.
    const next = index + 1 < count ? index + 1 : 0;
    const turn = () => scroller.current?.scrollTo({ x: next * step, animated: true });
    const timer = setInterval(turn, get("highlight_delay_animation"));
    return () => clearInterval(timer);
  }, [isMoving, isTouched, count, index, step]);

  if (!highLights) return <Card isLoading style={size} />;
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={scroller}
        testID="HIGHLIGHT_LIST"
        horizontal
        showsHorizontalScrollIndicator={false}
        pagingEnabled
        snapToInterval={step}
        decelerationRate="fast"
        scrollEventThrottle={64}
        // From the first touch on, the learner turns the pages.
        onTouchStart={() => setTouched(true)}
        onFocus={() => setTouched(true)}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          // Behind another screen a browser measures nothing.
          if (layoutMeasurement.width === 0) return;
          // On wide screens the last card cannot reach the left edge. Three cards with a step of
          // 456 and a margin of 16 make 1384; in a view 1000 wide the scroll ends at 384, which
          // would round to page 1 instead of 2. The 1 allows for fractions in the measurements.
          const isAtEnd = contentOffset.x + layoutMeasurement.width >= contentSize.width - 1;
          setIndex(isAtEnd ? count - 1 : Math.round(contentOffset.x / step));
        }}
        style={{ marginHorizontal: -margin }}
        contentContainerStyle={{ paddingRight: margin }}
      >
        {highLights.map((video) => (
          // Browsers stop at the edge of an item, so the margin is part of it.
          <View key={video._id} style={{ paddingLeft: margin }}>
            <CoverCard
              testID={`HIGHLIGHT_${video._id}`}
              image={video.backdrop}
              title={video.title}
              difficulty={video.difficulty}
              note={describeVideo(video)}
              style={size}
              onPress={() => openPopup(video)}
            >
              <LabelCustom />
            </CoverCard>
          </View>
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {highLights.map(({ _id }, page) => (
          <View
            key={_id}
            style={[
              styles.dot,
              page === index
                ? { width: 18, backgroundColor: paint.accent }
                : { width: 6, backgroundColor: outline },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

/** What is seen of the next one. */
const PEEK = 32;
/**
 * Stops the card from growing on wide screens: with a margin of 16 the limit is reached at a width
 * of 504.
 */
const MAX_WIDTH = 440;

const styles = StyleSheet.create({
  carousel: { gap: 12, paddingBottom: 16 },
  dots: { flexDirection: "row", justifyContent: "center", gap: 6 },
  dot: { height: 6, borderRadius: 3 },
});
