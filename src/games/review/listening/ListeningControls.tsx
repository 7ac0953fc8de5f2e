/*
 * Draws the row of playback buttons for a listening lesson. It reads the control state and the
 * card position from the screen, and hands presses to the delegate. Nothing is kept here: a button
 * changes its look when the observable state changes and the observer draws again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { reviewStrings } from "../reviewStrings";
import {
  type FlashcardListeningLessonScreenDelegate,
  type ObservableFlashcardListeningLessonScreen,
  RepeatStatus,
} from "./FlashcardListeningLessonScreenDelegate";

interface Props {
  screen: ObservableFlashcardListeningLessonScreen;
  delegate: FlashcardListeningLessonScreenDelegate;
}

/**
 * Gives the key in reviewStrings, not the text itself, so the text is looked up while drawing. "as
 * const" keeps the keys as literal types, which the lookup needs to pass type checking.
 */
const repeatLabels = {
  [RepeatStatus.NONE]: "repeatNone",
  [RepeatStatus.ALL]: "repeatAll",
  [RepeatStatus.ONE]: "repeatOne",
} as const;

/** Steers the cards that play by themselves. */
export const ListeningControls = observer(function ListeningControls({ screen, delegate }: Props) {
  // Read inside the observer, so that MobX tracks these values and redraws the row. The delegate's
  // handlers are passed on bare, so they must work without being called on the delegate.
  const { controlState, reviewState } = screen;
  const { isPause, isShuffle, isRepeat } = controlState;
  return (
    <View style={styles.row}>
      <IconButton
        testID="SHUFFLE_BTN"
        kind={isShuffle ? "tinted" : "plain"}
        icon="shuffle"
        label={reviewStrings.shuffle}
        onPress={delegate.toggleShuffle}
      />
      <IconButton
        testID="PREVIOUS_BTN"
        icon="skip-back"
        label={strings.Previous}
        disabled={reviewState.currentIndex === 0}
        onPress={delegate.previousItem}
      />
      <IconButton
        testID="PLAY_BTN"
        kind="tinted"
        size={60}
        icon={isPause ? "play" : "pause"}
        label={isPause ? reviewStrings.play : gameViewStrings.pause}
        onPress={delegate.togglePlay}
      />
      <IconButton testID="SKIP_BTN" icon="skip-forward" label={strings.Next} onPress={delegate.nextItem} />
      <IconButton
        testID="REPEAT_BTN"
        kind={isRepeat === RepeatStatus.NONE ? "plain" : "tinted"}
        icon={isRepeat === RepeatStatus.ONE ? "rotate-cw" : "repeat"}
        label={reviewStrings[repeatLabels[isRepeat]]}
        onPress={delegate.toggleRepeat}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingVertical: 8 },
});
