/*
 * Draws one game as a card with a progress ring, its texts and, if it can be pressed, a chevron.
 * Everything about the learner comes from the entry, whose fields may all be missing: a game
 * without one looks untouched.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { Card } from "@/ui-framework/controls/Card";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { GameEntry } from "@/video/progress/GameEntry";
import type { ClipGame } from "../clipGameTable";
import { clipStrings } from "../clipStrings";

interface Props {
  game: ClipGame;
  entry?: GameEntry;
  /** The game to play next. */
  isNext?: boolean;
  /** Of the card, where it does not lie on a page. */
  ground?: string;
  /** With its steps. */
  showMore?: boolean;
  /**
   * Also decides whether the chevron is drawn.
   */
  onPress?(): void;
}

/** A game of a clip: what it is, and how far the learner is with it. */
export function ClipGameRow({ game, entry = {}, isNext = false, ground, showMore, onPress }: Props) {
  const { text, secondaryText, note, accentText, success } = usePalette();
  const { isFinish = false, isStart, percent = 0, point = 0 } = entry;
  // percent is a share from 0 to 1, whatever its name says: 0.347 becomes 35, for the ring and the
  // text alike.
  const share = Math.round(percent * 100);
  // Begun with 0.4 and 20 points, a game shows both parts; finished, only its points; untouched,
  // neither, and then the line is left out.
  const state = [
    isStart && !isFinish ? formatString(clipStrings.percentDone, share) : "",
    point > 0 ? formatString(clipStrings.points, point) : "",
  ].filter(Boolean);
  // Finished wins over next. Finishing changes the ring's colour and icon but not how far it is
  // filled, which still follows percent.
  const color = isFinish ? success : isNext ? accentText : secondaryText;
  // The steps use their own text as key, so no two steps of a game may read the same.
  return (
    <Card
      testID={`CLIP_GAME_${game.type}`}
      style={[
        styles.row,
        ground ? { backgroundColor: ground } : undefined,
        isNext ? { borderColor: paint.accent } : undefined,
      ]}
      onPress={onPress}
    >
      <CircularProgress
        size={56}
        strokeWidth={4}
        fillValue={share}
        bgColor={isFinish ? success : paint.accent}
        label={game.getName()}
      >
        <Feather name={isFinish ? "check" : game.icon} size={22} color={color} />
      </CircularProgress>
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {game.getName()}
        </DefaultText>
        <DefaultText kind="note" style={{ color: note }}>
          {game.getDescription()}
        </DefaultText>
        {showMore
          ? game.getSteps().map((step, index) => (
              <DefaultText key={step} kind="note" style={{ color: secondaryText }}>
                {`${index + 1}. ${step}`}
              </DefaultText>
            ))
          : null}
        {state.length > 0 ? (
          <DefaultText kind="label" style={{ color: text }}>
            {state.join(" · ")}
          </DefaultText>
        ) : null}
      </View>
      {onPress ? <Feather name="chevron-right" size={20} color={note} /> : null}
    </Card>
  );
}

/**
 * Each row has the border, transparent unless it is next, so that marking a row does not move its
 * content. The paddings and the ring's size also place the arrows of ClipGameList.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    borderWidth: 2,
    borderColor: "transparent",
    padding: 12,
  },
  texts: { flex: 1, gap: 2 },
});
