/*
 * Asks for a grade with one radio button per value of Grade and a button to go on. It keeps no
 * state: a press calls setGrade, and the new choice comes back as the selected prop.
 */
import Feather from "@expo/vector-icons/Feather";
import { ScrollView, StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { Grade } from "@/core/enums/Grade";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getGradeName, getGradeTestID } from "../../review/card/getGradeName";
import { clipStrings } from "../clipStrings";
import { GoOnButton } from "../frame/GoOnButton";

interface Props {
  selected: Grade;
  /**
   * Only changes the choice. It may be called many times, also with the grade that is already
   * selected, and does not leave the screen.
   */
  setGrade(grade: Grade): void;
  /**
   * Gets no grade, so whoever handles it has to read the choice from where setGrade put it.
   */
  goOn(): void;
}

/** Listening can't be judged, so the learner says how it went. */
export function ClipGrade({ selected, setGrade, goOn }: Props) {
  // Each grade has a check mark, transparent unless it is selected, so nothing shifts when the
  // choice moves.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <DefaultText kind="heading" role="heading" style={styles.text}>
          {clipStrings.listenedToAll}
        </DefaultText>
        <DefaultText style={styles.text}>{clipStrings.howMuchUnderstood}</DefaultText>
        <View role="radiogroup" style={styles.row}>
          {Object.values(Grade).map((grade) => (
            <Touchable
              key={grade}
              testID={getGradeTestID(grade)}
              role="radio"
              aria-checked={grade === selected}
              shrinks
              style={[styles.grade, { backgroundColor: config.reviewGrade.gradeMap[grade].color }]}
              onPress={() => setGrade(grade)}
            >
              <Feather name="check" size={18} color={grade === selected ? stage.text : "transparent"} />
              <DefaultText kind="small" style={styles.text}>
                {getGradeName(grade)}
              </DefaultText>
            </Touchable>
          ))}
        </View>
      </ScrollView>
      <GoOnButton onPress={goOn} />
    </>
  );
}

/**
 * With flexGrow a short content fills the height and is centred, while a longer one scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", gap: 12 },
  text: { color: stage.text, textAlign: "center" },
  row: { flexDirection: "row", gap: 4 },
  grade: { flex: 1, alignItems: "center", gap: 4, paddingVertical: 10, borderRadius: corners.field },
});
