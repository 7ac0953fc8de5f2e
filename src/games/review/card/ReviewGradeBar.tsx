/*
 * Shows a row of grade buttons, each with the time and level that its grade would lead to. The
 * figures come ready from the observable bar state; the bar only filters them by level, picks a
 * type size from its measured width and passes each pair to a GradeButton. A touch goes straight
 * to setGrade, and the bar keeps no selection of its own: the mark follows selectedGrade. In a
 * game for fun the buttons have names only.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, type TextStyle, useWindowDimensions, View } from "react-native";
import { config } from "@/core/config/config";
import { Grade } from "@/core/enums/Grade";
import { formatString } from "@/core/strings/formatString";
import { corners, TOUCH_TARGET } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { NextReviewData } from "../../grades/sheet/ReviewGradeDataDelegate";
import { reviewStrings } from "../reviewStrings";
import { getGradeName, getGradeTestID } from "./getGradeName";
import { getReviewTime } from "./getReviewTime";
import type { ObservableReviewGradeBarState } from "./ReviewGradeBarDelegate";

interface Props {
  reviewGradeBarState: ObservableReviewGradeBarState;
  /** The grade that the term has already. */
  selectedGrade?: Grade;
  /** Only the grades that leave the term on this level, or lower it. */
  highestLevel?: number;
  /** No level moves: the grades promise nothing. */
  isForFun?: boolean;
  /** It only keeps its place. */
  disabled?: boolean;
  setGrade(grade: Grade): void;
  /** Explains the buttons; without it the bar has no title either. */
  openToolTip?(): void;
}

/** The grades for a term, each with the time when the term would come back. */
export const ReviewGradeBar = observer(function ReviewGradeBar(props: Props) {
  const { reviewGradeBarState, selectedGrade, isForFun, disabled, setGrade, openToolTip } = props;
  const { text } = usePalette();
  // Without a limit every level passes the filter, since each finite number is below infinity.
  const { highestLevel = Number.POSITIVE_INFINITY } = props;
  // The poorest grade stays whatever its level, so that a low limit does not take away the last
  // choice. With a limit of 3 and next levels 1, 2, 4 and 5, the first two buttons remain.
  const nextReviewByGrade = reviewGradeBarState.nextReviewByGrade.filter(
    ([grade, { nextLevel }]) => grade === Grade.POOR || nextLevel <= highestLevel,
  );
  // Counted after the filter, since the buttons left share the width. With none left, the division
  // below gives infinity, which is not narrow, and the row is empty.
  const { length } = nextReviewByGrade;
  // The window's width less 32 stands in until the first layout has measured the bar; from then on
  // the measured width counts.
  const window = useWindowDimensions();
  /** On a lying phone the bar has half the window. */
  const [width = window.width - 32, setWidth] = useState<number>();
  // The share of one button, gaps included. Five buttons on a window of 320 have 288 / 5 = 57.6
  // each and are narrow; on a window of 375 they have 343 / 5 = 68.6 and are not.
  const isNarrow = width / length < 64;
  // Narrow buttons get the smallest type. Otherwise four or more buttons on a bar under 448 get
  // the middle size, and the rest keep the full size of the time style.
  const timeStyle = isNarrow ? styles.tiny : width < 448 && length > 3 ? styles.small : undefined;
  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {openToolTip ? (
        <View style={styles.title}>
          <DefaultText kind="listTitle" style={[styles.question, { color: text }]}>
            {reviewStrings.howWell}
          </DefaultText>
          {isForFun ? null : (
            <IconButton
              testID="FEEDBACK_TOOLTIP_BTN"
              icon="info"
              label={reviewStrings.explain}
              disabled={disabled}
              onPress={openToolTip}
            />
          )}
        </View>
      ) : null}
      <View style={[styles.row, isNarrow ? styles.tight : undefined]}>
        {nextReviewByGrade.map(([grade, next]) => (
          <GradeButton
            key={grade}
            grade={grade}
            next={isForFun ? undefined : next}
            isSelected={grade === selectedGrade}
            timeStyle={timeStyle}
            disabled={disabled}
            setGrade={setGrade}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * An undefined next means that the button promises nothing: it shows neither time nor level.
 */
interface ButtonProps extends Pick<Props, "disabled" | "setGrade"> {
  grade: Grade;
  next: NextReviewData | undefined;
  isSelected: boolean;
  /** Smaller type for narrow buttons. */
  timeStyle: TextStyle | undefined;
}

function GradeButton({ grade, next, isSelected, timeStyle, disabled, setGrade }: ButtonProps) {
  const { note, secondaryText } = usePalette();
  const name = getGradeName(grade);
  // Both texts stay undefined without next, which also leaves the spoken label with the name
  // alone.
  const time = next && getReviewTime(next.nextReviewTime);
  const level = next && formatString(reviewStrings.level, next.nextLevel);
  // The buttons act as radio buttons for a screen reader. The label joins name, time and level
  // into one phrase, and aria-checked tells what the check mark shows to the eye.
  return (
    <Touchable
      testID={getGradeTestID(grade)}
      role="radio"
      aria-checked={isSelected}
      aria-label={next ? `${name}: ${time}, ${level}` : name}
      shrinks
      disabled={disabled}
      pressedColor="transparent"
      style={styles.grade}
      onPress={() => setGrade(grade)}
    >
      <View style={[styles.button, { backgroundColor: config.reviewGrade.gradeMap[grade].color }]}>
        <DefaultText numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
          {name}
        </DefaultText>
        {time ? <DefaultText style={[styles.time, timeStyle]}>{time}</DefaultText> : null}
      </View>
      {isSelected ? (
        <View style={styles.mark}>
          <Feather name="check" size={12} color={paint.white} />
        </View>
      ) : null}
      {level ? (
        <DefaultText kind="note" style={[styles.level, { color: isSelected ? secondaryText : note }]}>
          {level}
        </DefaultText>
      ) : null}
    </Touchable>
  );
}

/**
 * The tight gap matters most with many buttons: between five of them the gaps take 4 * 3 = 12
 * instead of 4 * 8 = 32.
 */
const styles = StyleSheet.create({
  bar: { gap: 4 },
  title: {
    minHeight: TOUCH_TARGET,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginRight: -10,
  },
  question: { flexShrink: 1 },
  row: { flexDirection: "row", gap: 8 },
  tight: { gap: 3 },
  grade: { flex: 1, gap: 6, borderRadius: corners.field },
  button: {
    flexGrow: 1,
    minHeight: 58,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: corners.field,
    paddingHorizontal: 2,
    paddingVertical: 7,
  },
  name: { color: paint.white, fontSize: 14, lineHeight: 20 },
  time: { textAlign: "center", color: paint.white, fontSize: 17, lineHeight: 22, fontWeight: "700" },
  small: { fontSize: 14 },
  tiny: { fontSize: 11 },
  level: { textAlign: "center" },
  // On the edge of its button: below it, there is no room for it on a small phone.
  mark: {
    position: "absolute",
    top: -11,
    alignSelf: "center",
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    borderWidth: 2,
    borderColor: paint.white,
    backgroundColor: paint.accent,
  },
});
