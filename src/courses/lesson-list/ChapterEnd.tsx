/*
 * Draws what stands below the units of a chapter: a dotted path to the test button, the button
 * itself, and after the last chapter the certificate, the offer of another course and a notice
 * that more will come. The section says which of these parts apply, and the course and the
 * optional callback narrow them further. Nothing is stored here; presses go back to the screen
 * through the callbacks. The start of the dots depends on the side of the last unit, so it has to
 * agree with the way the list alternates its units.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { Images } from "@/core/theme/Images";
import { buttonHeights, corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import type { ObservableCertCourse } from "../certificate/CertCourseDelegate";
import { lessonStrings } from "../lessonStrings";
import { CertificateCard } from "./CertificateCard";
import type { PathSection } from "./layoutPath";
import { PathDots } from "./PathDots";
import { UNIT_CENTER } from "./UnitItem";

/**
 * The three flags are independent, and where they meet, disabled wins over passed, and passed over
 * the gold of the final exam.
 */
interface TestButtonProps {
  isFinalExam: boolean;
  isPassed: boolean;
  disabled: boolean;
  onPress(): void;
}

/**
 * The light palette is taken whatever theme is active, so the button looks the same in both.
 */
const light = getPalette(Theme.LIGHT);

/** Opens the test at the end of a chapter. One that was passed can be taken again. */
const TestButton = observer(function TestButton({
  isFinalExam,
  isPassed,
  disabled,
  onPress,
}: TestButtonProps) {
  // Used for an ordinary chapter test only. The final exam keeps its own text even when it is
  // passed, and then just the check mark and the colour tell the difference.
  const label = isPassed ? strings.shortcutCompleted : strings.takeAShortCut;
  // Gold is for a final exam that can be taken now. A disabled or passed one falls back to white
  // text on its own background.
  const isGold = isFinalExam && !isPassed && !disabled;
  // The order matters: a passed test that is disabled while loading takes the muted colour, not
  // the one for passed.
  const backgroundColor = disabled
    ? light.note
    : isPassed
      ? paint.right
      : isGold
        ? paint.marker
        : light.accentText;
  const color = isGold ? paint.ink : paint.white;
  return (
    <Touchable
      testID={isFinalExam ? "FINAL_EXAM_BTN" : "SHORTCUT_BTN"}
      shrinks
      disabled={disabled}
      style={[styles.button, { backgroundColor }]}
      onPress={onPress}
    >
      <Feather name={isPassed ? "check" : "key"} size={18} color={color} />
      <DefaultText kind="label" style={{ color }}>
        {isFinalExam ? strings.takeFinalCourse : label}
      </DefaultText>
    </Touchable>
  );
});

interface Props {
  section: PathSection;
  /**
   * Only these two flags are read: whether the course gives a certificate and whether it is to be
   * continued.
   */
  course: Pick<ObservableNewCourse, "hasCerfiticate" | "isContinue">;
  certificate: ObservableCertCourse;
  loading: boolean;
  width: number;
  /**
   * Receives the zero-based index of the chapter, as it stands in the section.
   */
  onTakeTest(indexGroup: number, isFinalExam: boolean): void;
  /** Offered once the whole course is finished. */
  onFindNext?(): void;
  onOpen(screen: PlainScreenName): void;
  onCheckCertificate(): void;
}

/**
 * The height is fixed, while the width follows the path.
 */
const PATH_HEIGHT = 96;

/** What follows the units of a chapter: its test, and after the last one the certificate. */
export const ChapterEnd = observer(function ChapterEnd(props: Props) {
  const { section, course, certificate, loading, width, onTakeTest, onFindNext, onOpen } = props;
  const { indexGroup, isShortcut, isShortcutPassed, isFinalExample, isLast, data } = section;
  // Units alternate from the left, beginning with index 0. With 3 units the last index is 2, so it
  // stands on the left; with 4 it is 3, on the right.
  const isLeft = data.length % 2 === 1;
  // The distance of the dots' start from the nearer edge. On the right it is taken off the width,
  // so both sides mirror each other.
  const side = UNIT_CENTER + 24;
  // Dots need a unit to start from and something to lead to: a test, or a following chapter. A
  // last chapter without a test gets none, even if a certificate follows, and the larger top
  // padding takes their place.
  const hasPath = data.length > 0 && (isShortcut || !isLast);
  // The dots count as reached when all units stand at 100, or when the test was passed, which lets
  // a learner skip units. An empty chapter would also satisfy the first condition, but it has no
  // dots to colour.
  return (
    <View style={[styles.end, hasPath ? undefined : styles.apart]}>
      {hasPath ? (
        <PathDots
          width={width}
          height={PATH_HEIGHT}
          from={isLeft ? side : width - side}
          to={width / 2}
          isReached={data.every(({ progress }) => progress === 100) || isShortcutPassed}
        />
      ) : null}
      {isShortcut ? (
        <TestButton
          isFinalExam={isFinalExample}
          isPassed={isShortcutPassed}
          disabled={loading}
          onPress={() => onTakeTest(indexGroup, isFinalExample)}
        />
      ) : null}
      {isLast && course.hasCerfiticate ? (
        <CertificateCard state={certificate} onOpen={onOpen} onCheckAgain={props.onCheckCertificate} />
      ) : null}
      {isLast && onFindNext ? (
        <Button
          testID="NEXT_COURSE_BTN"
          size={ButtonSize.LARGE}
          text={lessonStrings.nextCourse}
          onPress={onFindNext}
        />
      ) : null}
      {isLast && course.isContinue ? (
        <View style={styles.more}>
          <Picture source={Images.CONTINUE_BG} fit="cover" style={StyleSheet.absoluteFill} />
          <DefaultText kind="listTitle" style={styles.more_text}>
            {strings.toBeContinued}
          </DefaultText>
        </View>
      ) : null}
    </View>
  );
});

/**
 * The notice puts its text at the bottom over a picture that fills it, and the half-transparent
 * band behind the white text keeps it readable.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: "center",
    minHeight: buttonHeights.large,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: corners.full,
    paddingHorizontal: 24,
  },
  end: { gap: 24, paddingBottom: 24 },
  apart: { paddingTop: 32 },
  more: { height: 128, justifyContent: "flex-end", overflow: "hidden", borderRadius: corners.card },
  more_text: {
    color: paint.white,
    backgroundColor: fade(paint.shade, 0.38),
    padding: 12,
    textAlign: "center",
  },
});
