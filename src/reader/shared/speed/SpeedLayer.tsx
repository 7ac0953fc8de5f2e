/*
 * Places the speed control over the screen as a modal dialog while the observable screen says that
 * it is open. Behind the control lies a pressable that fills the layer, and it closes through the
 * same toggle as the dialog itself. Chosen speeds go to the read-aloud delegate, and the new value
 * returns through the observable screen.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { access } from "@/platform/access";
import { READER_BAR } from "../bar/ReaderBar";
import type { ReadAloudProps } from "../ReadAloudProps";
import { readerStrings } from "../readerStrings";
import { ChangeSpeedReaderAudio } from "./ChangeSpeedReaderAudio";

/**
 * Space between the bottom bar and the control; twice this is kept at the sides.
 */
const GAP = 8;

/** Lies over the whole screen while the speed is changed; a touch beside the control closes it. */
export const SpeedLayer = observer(function SpeedLayer(props: ReadAloudProps) {
  // Closing unmounts OpenLayer, so its remembered position is chosen afresh at the next opening.
  return props.observableScreen.openChangeSpeedAudio ? <OpenLayer {...props} /> : null;
});

const OpenLayer = observer(function OpenLayer({ observableScreen, screenDelegate }: ReadAloudProps) {
  // The toggle can serve as a close here because this component is mounted just while the control
  // is open.
  const { togglePopupSpeedAudio, changeAudioSpeed } = screenDelegate.parts.readAloudDelegate;
  const { top, bottom, right } = useSafeAreaInsets();
  // Its button is in the bottom bar while the reader reads, else in the header. It stays where it opened.
  const [isBelow] = useState(observableScreen.isReadAudio);
  const layer = access.useDialog({ close: togglePopupSpeedAudio, isModal: true });
  // With a bottom inset of 34 the control stands 42 above the height of the bar. The place below
  // is a row as wide as the bar, so it lets touches beside the control through to the pressable
  // behind.
  const place = isBelow
    ? [styles.below, { bottom: bottom + READER_BAR.height + GAP }]
    : { top: top + READER_BAR.height, right: right + 2 * GAP };
  return (
    <View ref={layer} role="dialog" aria-modal aria-label={readerStrings.speedScale} style={styles.layer}>
      <Pressable
        testID="CLOSE_SPEED_POPUP"
        role="button"
        aria-label={readerStrings.closeSpeed}
        style={StyleSheet.absoluteFill}
        onPress={togglePopupSpeedAudio}
      />
      <View pointerEvents="box-none" style={[styles.place, place]}>
        <ChangeSpeedReaderAudio value={observableScreen.speedAudio} changeReadSpeed={changeAudioSpeed} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { position: "absolute", inset: 0, zIndex: 998, alignItems: "center" },
  place: { position: "absolute", alignItems: "flex-start" },
  below: { width: "100%", maxWidth: READER_BAR.maxWidth, paddingHorizontal: 2 * GAP },
});
