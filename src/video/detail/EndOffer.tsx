/*
 * Draws a strip with one of two offers once the player has ended: to practise the words saved
 * while watching, or to find other videos. The delegate supplies the summary and both actions, and
 * as an observer the strip redraws when the summary or the player's state changes. Words to
 * practise come first; the other offer appears only without them.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { videoStrings } from "../videoStrings";
import type { DetailProps } from "./VideoDetailScreenDelegate";

/** The way on from a video that has ended. */
export const EndOffer = observer(function EndOffer({
  observableScreen,
  passedProps,
  screenDelegate,
}: DetailProps) {
  // This hook has to stay above the early return, as React needs the same hooks in every render.
  const { text, hairline } = usePalette();
  // `practise` and `goOn` are arrow functions in the delegate, so they keep their `this` when
  // taken out of it.
  const { summary, practise, goOn } = screenDelegate.endOfferDelegate;
  // Without a summary, the strip needs a `goOn` from the opener, or there would be nowhere to
  // lead.
  if (!observableScreen.player.isEnded || !(summary || passedProps.goOn)) return null;
  return (
    <View style={[styles.offer, { borderColor: hairline }]}>
      {summary ? (
        <>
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
        </>
      ) : (
        <Button
          testID="OTHER_VIDEOS_BTN"
          kind="tinted"
          icon="film"
          text={strings.FindMoreToWatch}
          style={styles.only}
          onPress={goOn}
        />
      )}
      {/* A word of the line below may have stood here. */}
      <TouchRest />
    </View>
  );
});

/**
 * Beside the summary the button may shrink, and the row wraps if need be; alone, it fills the row.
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
  only: { flex: 1 },
});
