/*
 * Lays a sheet and a dark veil over the view that mounts it, without opening a light box. One
 * animated value takes both in: it is the veil's opacity and, turned into an offset, the way the
 * sheet still has to rise. The close button, a touch on the veil and the dialog hook all leave
 * through the same function. Leaving only calls `close`, so the parent must unmount the layer for
 * it to go, and no animation runs then.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, Keyboard, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { columnWidths, corners, elevation } from "@/core/theme/measures";
import { access } from "@/platform/access";
import { DefaultText } from "../../controls/DefaultText";
import { IconButton } from "../../controls/IconButton";
import { TouchRest } from "../../controls/TouchRest";
import { animate } from "../../styles/animate";
import { isLowScreen } from "../../styles/isLowScreen";
import { paint } from "../../styles/paint";
import { usePalette } from "../../styles/ThemeContext";

interface Props {
  testID: string;
  title: string;
  /** It takes this share of the height, or else only what its content needs. */
  share?: `${number}%`;
  /** Where there is little room, such as over a keyboard, all of it scrolls, its title too. Not for a list. */
  scrolls?: boolean;
  close(): void;
  children: ReactNode;
}

/** A sheet over the view that draws it. Mount it to open it. */
export function SheetLayer({ testID, title, share, scrolls, close, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { surface, text } = usePalette();
  // Measured on the layer itself and not on the window, so it also changes when only the layer
  // loses height. Until the first layout it counts as not low.
  const [isLow, setLow] = useState(false);
  // Made once for each mount and kept in state: a new value in each render would cut the sheet off
  // from the running animation.
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = animate(place, 1, "page");
    animation.start();
    // Unmounting in the middle of the entrance stops it.
    return () => animation.stop();
  }, [place]);
  // The keyboard goes first, since a field within the sheet may still have the focus.
  const leave = () => {
    Keyboard.dismiss();
    close();
  };
  // The ref belongs on the sheet and not on the layer, so that the veil stays outside the dialog.
  const sheet = access.useDialog({ close: leave, isModal: true });
  // At a quarter of the way, 0.25, the sheet stands 240 below its place; at 1 it has arrived.
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [320, 0] });
  // Shared by both branches below: inside the scroll view the head moves with the rest, otherwise
  // it stays put above the children.
  const content = (
    <>
      <View style={styles.head}>
        <DefaultText kind="heading" role="heading" numberOfLines={1} style={[styles.title, { color: text }]}>
          {title}
        </DefaultText>
        <IconButton testID={`${testID}_CLOSE`} icon="x" label={strings.Close} onPress={leave} />
      </View>
      {children}
    </>
  );
  // With room enough the scrolled content gets `flex: 1` and fills the sheet. When the layer is
  // low that is dropped, so the content keeps its natural height and can scroll.
  return (
    <View
      style={[styles.layer, { paddingTop: top + 24 }]}
      onLayout={({ nativeEvent: { layout } }) => setLow(isLowScreen(layout))}
    >
      <Animated.View style={[styles.veil, { opacity: place }]}>
        <Pressable aria-hidden focusable={false} tabIndex={-1} style={styles.fill} onPress={leave} />
      </Animated.View>
      <Animated.View
        ref={sheet}
        testID={testID}
        role="dialog"
        aria-modal
        aria-label={title}
        style={[
          styles.sheet,
          { height: share, backgroundColor: surface, paddingBottom: bottom, transform: [{ translateY }] },
        ]}
      >
        {scrolls ? (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            alwaysBounceVertical={false}
            contentContainerStyle={isLow ? undefined : styles.fill}
          >
            {content}
          </ScrollView>
        ) : (
          content
        )}
      </Animated.View>
      <TouchRest />
    </View>
  );
}

/**
 * `flexShrink` holds a sheet that is too tall within the layer, below its top padding, and
 * `overflow` clips the content to the round corners.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "flex-end" },
  fill: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: fade(paint.shade, 0.38) },
  sheet: {
    width: "100%",
    maxWidth: columnWidths.reading,
    flexShrink: 1,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    overflow: "hidden",
    ...elevation.floating,
  },
  head: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 16,
    paddingRight: 4,
    paddingTop: 4,
  },
  title: { flex: 1 },
});
