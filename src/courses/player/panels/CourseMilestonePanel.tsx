/*
 * Offers the final exam at the end of a course, with the choice of taking it, going on without it,
 * or not being reminded again. The panel holds no state of its own: the delegate says whether it
 * reminds, and each press goes to one of its methods.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { playerStrings } from "../playerStrings";
import { PanelFrame, type PlayerPanelProps } from "./PanelFrame";

/** Every lesson of the course is finished: the final exam is what is left. */
export const CourseMilestonePanel = observer(function CourseMilestonePanel({ delegate }: PlayerPanelProps) {
  // The checkbox says the opposite of the delegate's value: while remindsOfExam is true, the box
  // is empty. A press toggles the value there, and the observer redraws the box.
  const isSilenced = !delegate.remindsOfExam;
  // Both states are fixed, not worked out from the learner's progress, so the list is true only
  // when the panel is shown after the last lesson. The texts also serve as keys and must differ.
  const milestones = [
    { text: playerStrings.allLessons, isDone: true },
    { text: strings.finalChallenge, isDone: false },
  ];
  return (
    <PanelFrame
      testID="COURSE_MILESTONE"
      picture={tovi.joy}
      title={playerStrings.milestone}
      text={playerStrings.milestoneNote}
      buttons={
        <>
          <Button
            testID="FINAL_EXAM_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.takeFinalCourse}
            onPress={delegate.takeFinalChallenge}
          />
          <Button
            testID="QUIT_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.btnUpdateLater}
            onPress={delegate.goOn}
          />
          <Touchable
            testID="DONT_REMIND"
            role="checkbox"
            aria-checked={isSilenced}
            style={styles.remind}
            onPress={delegate.toggleNotRemind}
          >
            <Feather name={isSilenced ? "check-square" : "square"} size={20} color={stage.secondaryText} />
            <DefaultText style={{ color: stage.secondaryText }}>{strings.Dont_remind_again}</DefaultText>
          </Touchable>
        </>
      }
    >
      <View style={styles.milestones}>
        {milestones.map(({ text, isDone }) => (
          <View key={text} style={styles.milestone}>
            <Feather name={isDone ? "check-circle" : "circle"} size={20} color={stage.accent} />
            <DefaultText style={{ color: isDone ? stage.text : stage.secondaryText }}>{text}</DefaultText>
          </View>
        ))}
      </View>
    </PanelFrame>
  );
});

/**
 * The icon is only 20 high, so the minimum height gives the checkbox row a larger area to touch.
 */
const styles = StyleSheet.create({
  milestones: { gap: 12 },
  milestone: { flexDirection: "row", alignItems: "center", gap: 12 },
  remind: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderRadius: 8,
  },
});
