/*
 * Shows a list of terms one card at a time, each of which can be turned, and ends in the call that
 * starts the game. Which card is shown, whether it is turned and which term is being spoken are
 * local state, while sound, editing and the start go out through the props. Both the small arrow
 * and the big button lead through the same step and start functions, so speech is stopped before
 * the card changes or the game begins. A list that shrinks while it is shown is allowed for.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { Platform } from "@/core/config/Platform";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { reducesMotion } from "@/ui-framework/styles/animate";
import type { Layout } from "@/ui-framework/styles/Layout";
import { FlipCard } from "./FlipCard";
import { GameTermCard } from "./GameTermCard";

/** Lets a card come in from below, once: give it the card's `key`. */
function FadeInUp({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // Made once by the lazy initialiser, so a render in the middle of the entrance goes on with the
  // same value and does not begin at 0 again.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver does not exist on the web, where the animation has to run in JavaScript.
    const useNativeDriver = Platform.OS !== "web";
    const entrance = Animated.timing(opacity, {
      toValue: 1,
      duration: config.general.animationDuration,
      useNativeDriver,
    });
    entrance.start();
    // A card that is replaced before it has fully come in stops its own animation.
    return () => entrance.stop();
  }, [opacity]);
  // Position follows the same value as opacity: at 0.5 the card is half visible and 12 below its
  // place. With reduced motion both ends are 0, so it only fades.
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [reducesMotion() ? 0 : 24, 0] });
  return <Animated.View style={[style, { opacity, transform: [{ translateY }] }]}>{children}</Animated.View>;
}

interface Props {
  screenLayout: Layout;
  vocabularyList: readonly ObservableVocabulary[];
  onSpeak(vocabulary: ObservableVocabulary, done: () => void): void;
  onStopSpeak(): void;
  editVocab(vocabulary: ObservableVocabulary): void;
  playGame(): void;
}

/** The terms of a play one after the other, as cards to turn, before the game asks for them. */
export const ReviewMainViewWord = observer(function ReviewMainViewWord(props: Props) {
  const { screenLayout, vocabularyList, onSpeak, onStopSpeak, editVocab, playGame } = props;
  // The wanted place, which can lie past the end after the list has shrunk. Read `index` for the
  // card in view.
  const [place, setPlace] = useState(0);
  /** The back of this card has been seen. */
  const [isShowNext, setIsShowNext] = useState(false);
  // The term being spoken, or undefined when there is none. Both sides of the card compare their
  // term with it.
  const [spoken, setSpoken] = useState<ObservableVocabulary>();
  // The cleanup is `onStopSpeak` itself, so speech ends when the view goes. It would also run if
  // the prop changed, hence the caller should pass a stable function.
  useEffect(() => onStopSpeak, [onStopSpeak]);

  const { length } = vocabularyList;
  // An edited term may have left the list.
  const index = Math.min(place, length - 1);
  // For an empty list `index` is -1 and nothing is found, so nothing is drawn. The hooks all stand
  // above this return, as their order must not change.
  const vocabulary = vocabularyList[index];
  if (!vocabulary) return null;
  // On the last card the arrow becomes the start button while the front is shown. Once the card is
  // turned it is disabled, and the big button below starts the game.
  const isLast = index === length - 1;

  // Steps from `index` and not from `place`: with place 4 in a list cut to 3 terms, index is 2 and
  // one step back gives 1.
  const go = (step: number) => {
    onStopSpeak();
    setSpoken(undefined);
    setIsShowNext(false);
    setPlace(Math.min(Math.max(index + step, 0), length - 1));
  };
  const start = () => {
    onStopSpeak();
    playGame();
  };
  const turn = () => setIsShowNext(true);
  const createSide = (showsMeaning: boolean) => (
    <GameTermCard
      layout={screenLayout}
      vocabulary={vocabulary}
      showsMeaning={showsMeaning}
      isSpeaking={spoken === vocabulary}
      onSpeak={() => {
        setSpoken(vocabulary);
        // The callback of an earlier term may come late. It clears the mark only if that same term
        // is still the one being spoken.
        onSpeak(vocabulary, () => setSpoken((current) => (current === vocabulary ? undefined : current)));
      }}
      onEdit={() => editVocab(vocabulary)}
    />
  );
  return (
    <View testID="REVIEW_WORDS" style={styles.view}>
      <FadeInUp key={vocabulary.vocabularyId} style={styles.card}>
        <FlipCard
          isTurned={isShowNext}
          onPress={isShowNext ? undefined : turn}
          front={createSide(false)}
          back={createSide(true)}
        />
      </FadeInUp>
      <View style={styles.row}>
        <StageButton
          testID="back"
          icon="arrow-left"
          label={gameViewStrings.previousWord}
          isRound
          disabled={index === 0}
          onPress={() => go(-1)}
        />
        <DefaultText style={styles.page}>
          {`${index + 1}/${length} ${length > 1 ? strings.words : strings.word}`}
        </DefaultText>
        <StageButton
          testID="next"
          icon={isLast ? "play" : "arrow-right"}
          label={isLast ? strings.play_last_review : strings.Next_word}
          isRound
          isActive={isLast && !isShowNext}
          disabled={isLast && isShowNext}
          onPress={isLast ? start : () => go(1)}
        />
      </View>
      <View>
        {isShowNext ? (
          <Button
            testID="Next_word"
            size={ButtonSize.X_LARGE}
            text={isLast ? strings.Start_game : strings.Next_word}
            onPress={isLast ? start : () => go(1)}
          />
        ) : (
          <Button
            testID="Tap_here_or_card_to_flip"
            kind="tinted"
            size={ButtonSize.X_LARGE}
            text={strings.Tap_here_or_card_to_flip}
            onPress={turn}
          />
        )}
        <TouchRest key={`${index} ${isShowNext}`} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  view: { flex: 1, width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", gap: 16 },
  card: { flex: 1, justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  page: { color: stage.secondaryText, fontWeight: "500" },
});
