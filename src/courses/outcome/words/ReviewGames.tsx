/*
 * Offers ways to practise words, in one of three forms that the delegate's state decides: a single
 * button for other words, a row of games with their word counts, or nothing. The component keeps
 * no state of its own. As an observer it renders again when observable state that it reads
 * changes, and presses go straight back to the delegate.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { outcomeStrings } from "../outcomeStrings";
import type { CourseGameReviewDelegate } from "./CourseGameReviewDelegate";

interface Props {
  delegate: CourseGameReviewDelegate;
}

/** The games that have words to practise. */
export const ReviewGames = observer(function ReviewGames({ delegate }: Props) {
  // The handlers are taken off the delegate and called without it, so they have to stay bound to
  // it there.
  const { games, offersOtherWords, play, playOtherWords } = delegate;
  const { tint, textOnTint, secondaryText } = usePalette();
  // Checked before the games, so the button takes the place of the list even if there are games to
  // show.
  if (offersOtherWords)
    return (
      <Button
        testID="PRACTISE_OTHER_WORDS_BTN"
        kind="tinted"
        size={ButtonSize.LARGE}
        text={outcomeStrings.practiseOthers}
        onPress={playOtherWords}
      />
    );
  // Without this, the heading would stand above an empty row.
  if (games.length === 0) return null;
  return (
    <View style={styles.frame}>
      <DefaultText kind="label" role="heading" style={{ color: secondaryText }}>
        {outcomeStrings.practiseWords}
      </DefaultText>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.games}>
        {games.map(({ game, count }) => (
          <Touchable
            key={game.testID}
            testID={game.testID}
            shrinks
            style={[styles.game, { backgroundColor: tint }]}
            onPress={() => play(game)}
          >
            <DefaultText kind="label" style={[styles.text, { color: textOnTint }]}>
              {game.getName()}
            </DefaultText>
            <DefaultText kind="small" style={[styles.text, { color: secondaryText }]}>
              {formatString(outcomeStrings.wordsWaiting, count)}
            </DefaultText>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * The content container grows as well as the games: a few of them fill the width, and more of them
 * scroll.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 2, gap: 4 },
  games: { flexGrow: 1, gap: 6 },
  game: { flexGrow: 1, justifyContent: "center", padding: 6, borderRadius: corners.field },
  text: { textAlign: "center" },
});
