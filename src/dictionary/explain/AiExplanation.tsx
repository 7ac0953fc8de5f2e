/*
 * Shows one of four things for a word: nothing, the AI's explanation, an error with a way to
 * retry, or a row that asks for the explanation. The choice follows the delegate and the state of
 * its item; the component keeps no state of its own and is drawn again when the observed values
 * change. An explanation that has come is shown like a definition that can be saved, with the exam
 * text as its example.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { DictionaryTabProps } from "../sheet/DictionaryTabProps";
import { getSaving } from "../sheet/getSaving";
import { ActionRow } from "../views/ActionRow";
import { ItemDef } from "../views/ItemDef";
import { Sparkles } from "./Sparkles";

/**
 * The small sign heads a finished explanation and the error panel; the large one fills the row
 * that asks.
 */
interface IconAiExplainProps {
  isSmall?: boolean;
  title?: string;
}

/** Marks what comes from the AI. */
function IconAiExplain({ isSmall = false, title = strings.AI_Explain }: IconAiExplainProps) {
  const { note, secondaryText } = usePalette();
  return (
    <View style={styles.sign}>
      <View style={[styles.logo, isSmall ? styles.small : styles.large]}>
        <Sparkles width={isSmall ? 12 : 22} color={paint.white} />
      </View>
      <DefaultText
        kind={isSmall ? "small" : "name"}
        style={[styles.title, { color: isSmall ? note : secondaryText }]}
      >
        {title}
      </DefaultText>
    </View>
  );
}

/** Stands where the AI's answer did not come. */
function LabelError({ onClick }: { onClick(): void }) {
  const { quiet, error, secondaryText } = usePalette();
  return (
    <View testID="AI_EXPLAIN_ERROR" style={[styles.panel, { backgroundColor: quiet }]}>
      <View style={styles.signs}>
        <IconAiExplain isSmall />
        <Feather name="info" size={16} color={error} />
      </View>
      <DefaultText kind="translation" role="alert" style={[styles.text, { color: secondaryText }]}>
        {strings.Something_went_wrong_please}
      </DefaultText>
      <Button kind="text" icon="refresh-cw" text={strings.TryAgain} onPress={onClick} />
    </View>
  );
}

/** The way to the AI's explanation, and then the explanation. Nothing on screens that offer none. */
export const AiExplanation = observer(function AiExplanation(props: DictionaryTabProps) {
  const { text, explainDelegate } = props;
  // The hook has to stand above the early return, since React needs the same hooks to run on every
  // render.
  const { note } = usePalette();
  if (!explainDelegate) return null;
  const { explain, exam, state } = explainDelegate.aiExplainItem;
  // Both the row and the retry button use this, so a retry is the same request as the first one.
  const ask = () => explainDelegate.getExplainAndExam(text);
  // The explanation is tested before the state, so one that is there stays on screen even while
  // the state is active or an error.
  if (explain) {
    const saving = getSaving(props, { definition: explain, example: exam });
    // The event is logged before the saving starts, so it is counted whatever the outcome of the
    // saving.
    const add = () => {
      // The statistics know this event by its name with the space.
      RemoteLogger.logEvent("kest_add_word ", { where: "AI" });
      return saving.onAdd();
    };
    // onAdd stands after the spread, so the version that logs replaces the one that saving brings
    // along.
    return (
      <ItemDef
        tag={<IconAiExplain isSmall />}
        title={explain}
        def={exam}
        word={text}
        {...saving}
        onAdd={add}
      />
    );
  }
  // Reached only without an explanation, so the error panel never hides one.
  if (state === ActivityState.ERROR) return <LabelError onClick={ask} />;
  // While the answer is on its way the row stays in place; its title changes and the arrow gives
  // way to the loading lines.
  const isLoading = state === ActivityState.ACTIVE;
  const title = isLoading ? strings.AI_thinking : strings.AI_Explain;
  return (
    <ActionRow testID="AI_EXPLAIN_ROW" label={title} onPress={ask}>
      <IconAiExplain title={title} />
      {isLoading ? <LoadingLines size={18} /> : <Feather name="chevron-right" size={20} color={note} />}
    </ActionRow>
  );
});

/**
 * The two logo sizes go with the widths given to the sparkles: 12 within 16 leaves 2 on either
 * side, 22 within 34 leaves 6.
 */
const styles = StyleSheet.create({
  sign: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  logo: { alignItems: "center", justifyContent: "center", backgroundColor: paint.assistant },
  small: { width: 16, height: 16, borderRadius: 4 },
  large: { width: 34, height: 34, borderRadius: 8 },
  title: { flexShrink: 1 },
  panel: {
    minHeight: 100,
    alignItems: "center",
    gap: 4,
    borderRadius: corners.field,
    marginTop: 8,
    padding: 12,
    paddingBottom: 4,
  },
  signs: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { textAlign: "center" },
});
