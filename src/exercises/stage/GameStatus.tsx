/*
 * Draws one row with the hearts on the left and the score on the right. Both numbers are read from
 * the stats during render, so the observer redraws the row when an observable field changes. Each
 * group is announced to a screen reader as one image with a spoken count, in place of its single
 * signs.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { countText } from "@/core/strings/countText";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Sign } from "@/ui-framework/controls/Sign";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableWritingGameStats } from "../play/ObservableSkillGameStats";
import { gameViewStrings } from "./gameViewStrings";
import { stage } from "./stage";

interface Props {
  /**
   * Hand over the live stats object: a plain copy of its numbers would not trigger a redraw.
   */
  stats: Pick<ObservableWritingGameStats, "heart" | "score">;
  /** How many mistakes end the game; 0 where none does. */
  hearts: number;
}

/** The hearts that are left, and the points earned. */
export const GameStatus = observer(function GameStatus({ stats, hearts }: Props) {
  // `stats.heart` counts the hearts lost. With 3 hearts and 1 lost, 2 are left: places 0 and 1 get
  // the heart colour, place 2 the dull one. With 0 hearts the group stays as an empty box without
  // a label, which keeps the score at the right edge.
  const left = hearts - stats.heart;
  return (
    <View style={styles.row}>
      <View
        accessible={hearts > 0}
        role={hearts > 0 ? "img" : undefined}
        aria-label={
          hearts > 0 ? countText(left, gameViewStrings.lifeLeft, gameViewStrings.livesLeft) : undefined
        }
        style={styles.part}
      >
        {Array.from({ length: hearts }, (_, index) => (
          <Sign
            // biome-ignore lint/suspicious/noArrayIndexKey: hearts have nothing but their place
            key={index}
            name="heart"
            size={18}
            color={index < left ? HEART : stage.control}
          />
        ))}
      </View>
      <View
        accessible
        role="img"
        aria-label={`${stats.score} ${stats.score === 1 ? strings.point : strings.points}`}
        style={styles.part}
      >
        <Sign name="flash" size={18} color={stage.accent} />
        <DefaultText style={styles.score}>{stats.score}</DefaultText>
      </View>
    </View>
  );
});

/**
 * Read only when the component renders, by which time the module has finished loading, so it may
 * stand below it.
 */
const HEART = getPalette(Theme.DARK).error;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 36 },
  part: { flexDirection: "row", alignItems: "center", gap: 6 },
  score: { color: stage.text, fontWeight: "600" },
});
