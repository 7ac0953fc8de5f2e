/*
 * Draws one stop on a course's path: the dots leading to it, its picture in a progress ring, and
 * its texts beside that. Everything about the learner's progress arrives ready in the path item;
 * the component decides on layout by side and width. Ring and texts both open the unit, while the
 * button of the current unit continues the course.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Images, tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { typography } from "@/core/theme/typography";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import { Button } from "@/ui-framework/controls/Button";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import { CoursePicture } from "../catalogue/CoursePicture";
import { courseStrings } from "../courseStrings";
import type { PathItem } from "./layoutPath";
import { PathDots } from "./PathDots";

/** The ring around a unit's picture. */
const RING = 136;
/**
 * Serves as the row's side padding as well, so that UNIT_CENTER matches where the ring really
 * stands: 8 + 136 / 2 = 76.
 */
const UNIT_MARGIN = 8;
/** How far the middle of a unit is from the edge of the path. */
export const UNIT_CENTER = UNIT_MARGIN + RING / 2;

interface Props {
  item: PathItem;
  /** Units stand left and right in turn. */
  isLeft: boolean;
  /** The path comes from the unit above, unless this is a chapter's first. */
  isFirst: boolean;
  /**
   * The width of the whole path, from which the dots' ends and the narrow layout are worked out.
   */
  width: number;
  onPress(unit: ObservableUnitCourse): void;
  onContinue(): void;
}

/**
 * The dots lie above the row and add this height to each unit that is not a chapter's first.
 */
const GAP_HEIGHT = 124;
/** The path of a small phone leaves its texts little more than a third. */
const NARROW = 340;

/** A unit on the path of its course. */
export const UnitItem = observer(function UnitItem(props: Props) {
  const { item, isLeft, isFirst, width, onPress, onContinue } = props;
  // Progress is a percentage, and 100 fills the ring's background. An inactive unit has a faded
  // picture and a paler title but can still be opened.
  const { ele: unit, active, passedNumber, star, progress, isCurrent } = item;
  const { text, secondaryText, note } = usePalette();
  // Shown under the title and also spoken as part of the ring's label.
  const lessons = formatString(courseStrings.lessonsDone, passedNumber, unit.lessonOrder.length);
  // The middle of a unit on the right. The dots assume that the unit above stands on the other
  // side: at width 360 this is 284, so the way to a left unit runs from 260 to 108, and to a right
  // one from 100 to 252.
  const right = width - UNIT_CENTER;
  const isNarrow = width < NARROW;
  // Only units on the right are indented, and not on a narrow path, where the texts need the room.
  const isIndented = !isLeft && !isNarrow;
  // The measured width includes the padding, so the indent has to be named here. It must stay
  // equal to the paddingLeft of the indented style, or the title is fitted to the wrong width.
  const fit = useWordFit(unit.title, {
    largest: typography.heading.fontSize,
    smallest: 14,
    taken: isIndented ? INDENT : 0,
  });
  // Shared by the ring and the names, so that a tap on either does the same.
  const open = () => onPress(unit);
  return (
    <View>
      {isFirst ? null : (
        <PathDots
          width={width}
          height={GAP_HEIGHT}
          from={isLeft ? right - 24 : UNIT_CENTER + 24}
          to={isLeft ? UNIT_CENTER + 32 : right - 32}
          isReached={active}
        />
      )}
      <View
        style={[
          styles.row,
          { flexDirection: isLeft ? "row" : "row-reverse" },
          isNarrow ? styles.row_narrow : undefined,
        ]}
      >
        <Touchable
          testID={`UNIT_${unit._id}`}
          aria-label={`${unit.title}, ${lessons}`}
          shrinks
          style={styles.ring}
          onPress={open}
        >
          <CircularProgress
            size={RING}
            strokeWidth={7}
            fillValue={progress}
            bgColor={progress === 100 ? paint.full : undefined}
            strokeCap="round"
          >
            <CoursePicture image={unit.image} style={[styles.picture, active ? undefined : styles.faded]} />
          </CircularProgress>
          {isCurrent ? <Picture source={tovi.joy} width={52} style={styles.tovi} /> : null}
        </Touchable>
        <View style={[styles.texts, isIndented ? styles.indented : undefined]} onLayout={fit.onLayout}>
          {/* The ring says the same to screen readers. */}
          <Touchable
            role="none"
            accessible={false}
            focusable={false}
            tabIndex={-1}
            style={styles.names}
            onPress={open}
          >
            <DefaultText kind="heading" style={[fit.style, { color: active ? text : note }]}>
              {unit.title}
            </DefaultText>
            {unit.oriTitle && unit.oriTitle !== unit.title ? (
              <DefaultText kind="translation" style={{ color: secondaryText }}>
                {unit.oriTitle}
              </DefaultText>
            ) : null}
            {star > 0 ? (
              <View aria-hidden style={styles.stars}>
                {[1, 2, 3].map((place) => (
                  <Picture
                    key={place}
                    source={Images.STAR}
                    width={20}
                    style={place > star ? styles.faded : undefined}
                  />
                ))}
              </View>
            ) : null}
            <DefaultText kind="note" style={{ color: note }}>
              {lessons}
            </DefaultText>
          </Touchable>
          {isCurrent && progress < 100 ? (
            <Button
              testID="LEARN_NOW_BTN"
              size={isNarrow ? ButtonSize.NORMAL : ButtonSize.LARGE}
              text={strings.Learn_now}
              style={styles.button}
              onPress={onContinue}
            />
          ) : null}
        </View>
      </View>
    </View>
  );
});

/**
 * Must stand above the styles, which read it while the module loads. The component may use it from
 * further up because it runs later.
 */
const INDENT = 32;

/**
 * Ring and picture have half their side as radius and so are round. The picture's 112 leaves 12 on
 * each side within the ring's 136, of which the stroke takes 7.
 */
const styles = StyleSheet.create({
  row: { minHeight: RING, alignItems: "center", gap: 20, paddingHorizontal: UNIT_MARGIN },
  row_narrow: { gap: 12 },
  ring: { width: RING, height: RING, borderRadius: RING / 2 },
  picture: { width: 112, height: 112, borderRadius: 56 },
  faded: { opacity: 0.35 },
  tovi: { position: "absolute", top: -24, right: -8 },
  texts: { flex: 1, alignItems: "flex-start", gap: 8 },
  indented: { paddingLeft: INDENT },
  names: { maxWidth: "100%", gap: 2, borderRadius: 8 },
  stars: { flexDirection: "row", gap: 2, marginVertical: 4 },
  button: { alignSelf: "flex-start" },
});
