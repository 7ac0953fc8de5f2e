/*
 * Offers to practise the new words once the video has ended, as a strip with a summary and a
 * button. Whether it stands there depends on two things read at each draw, the end of the video
 * and the summary of the delegate, and the press goes back to that same delegate.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { videoStrings } from "../videoStrings";
import type { DetailProps } from "./VideoDetailScreenDelegate";

/** The way on from a video that has ended. */
export const NewWordsOffer = observer(function NewWordsOffer({
  observableScreen,
  screenDelegate,
}: DetailProps) {
  const { text, hairline } = usePalette();
  const { summary, practise } = screenDelegate.newWordsDelegate;
  // An empty summary counts as none, so the strip never stands without its text. If the player
  // leaves its ended state, the strip goes again.
  if (!observableScreen.player.isEnded || !summary) return null;
  return (
    <View testID="NEW_WORDS" style={[styles.offer, { borderColor: hairline }]}>
      <DefaultText kind="name" aria-live="polite" style={{ color: text }}>
        {summary}
      </DefaultText>
      <Button
        testID="PRACTISE_WORDS_BTN"
        kind="tinted"
        icon="layers"
        text={videoStrings.practiseWords}
        style={styles.button}
        onPress={practise}
      />
      {/* A word of the line below may have stood here. */}
      <TouchRest />
    </View>
  );
});

/**
 * On a narrow window the button wraps below the summary.
 */
const styles = StyleSheet.create({
  offer: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    borderBottomWidth: 1,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  button: { flexShrink: 1 },
});
