/*
 * Shows the light box in which a learner ticks what is wrong with a lesson and sends it. The view
 * draws from the model and passes each press or typed text to the delegate, which changes the
 * model in turn. The ticked reasons are known by their position in the list of items, both here
 * and in the delegate.
 */
import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { lessonStrings } from "../lessonStrings";
import { ObservableReportScreen, OTHER_REASON, ReportScreenDelegate } from "./ReportScreenDelegate";

/**
 * The id is the row's position among the items, and goes back to the delegate unchanged.
 */
interface Props {
  id: number;
  text: string;
  isSelected: boolean;
  /** Gets what the row was before the press. */
  select(id: number, isSelected: boolean): void;
}

/** A reason to tick. */
function Selector({ id, text, isSelected, select }: Props) {
  const { text: color } = usePalette();
  return (
    <Touchable
      testID={`REASON_${id}`}
      role="checkbox"
      aria-checked={isSelected}
      style={styles.reason}
      onPress={() => select(id, isSelected)}
    >
      <DefaultText style={[styles.reason_text, { color }]}>{text}</DefaultText>
      <ChoiceMark role="checkbox" isSelected={isSelected} />
    </Touchable>
  );
}

/**
 * The model is made first and reaches the delegate as part of the screen, so both work on the same
 * reasons and text.
 */
export const ReportScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_REPORT_LESSON,
  model: () => new ObservableReportScreen(),
  delegate: (screen) => new ReportScreenDelegate(screen),
  view: (screen) => {
    const palette = usePalette();
    const { observableScreen, screenDelegate } = screen;
    const { items, selectedArr, text, sending } = observableScreen;
    // The selection holds positions, not values, so each one is looked up. With the five reasons
    // of the model, position 4 is the one that asks for text.
    const isOther = selectedArr.some((index) => items[index]?.value === OTHER_REASON);
    // The text lives in the model, so it outlasts the field when the last reason is unticked and
    // ticked again. Sending needs at least one reason. The promise of the report can be dropped,
    // because the delegate catches a failed sending itself and marks it in the model, which brings
    // up the message.
    return (
      <SheetFrame
        {...screen}
        testID={ScreenName.LIGHT_BOX_REPORT_LESSON}
        label={lessonStrings.reportQuestion}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <DefaultText kind="heading" role="heading" style={{ color: palette.text }}>
            {lessonStrings.reportQuestion}
          </DefaultText>
          {items.map((item, index) => (
            <Selector
              key={item.value}
              id={index}
              text={item.text}
              isSelected={selectedArr.includes(index)}
              select={screenDelegate.select}
            />
          ))}
          {isOther ? (
            <TextField
              label={lessonStrings.tellMore}
              multiline
              numberOfLines={4}
              value={text}
              onChangeText={screenDelegate.setText}
            />
          ) : null}
          {sending === "failed" ? (
            <DefaultText aria-live="polite" style={{ color: palette.error }}>
              {lessonStrings.reportFailed}
            </DefaultText>
          ) : null}
          <Button
            testID="SEND_REPORT_BTN"
            size={ButtonSize.X_LARGE}
            text={lessonStrings.sendReport}
            disabled={selectedArr.length === 0}
            busy={sending === "now"}
            onPress={() => void screenDelegate.report()}
          />
          <Button
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.Cancel}
            onPress={screenDelegate.closeReport}
          />
        </ScrollView>
      </SheetFrame>
    );
  },
});

/**
 * The text takes all the width that the mark leaves, so long reasons wrap and the marks stay in
 * line at the end.
 */
const styles = StyleSheet.create({
  reason: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12, borderRadius: 8 },
  reason_text: { flex: 1 },
  content: { gap: 8, paddingVertical: 8 },
});
