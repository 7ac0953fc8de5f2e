import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { skillStrings } from "@/state/terms/skillStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ManageScreenDelegate } from "./ManageScreenDelegate";

interface Props {
  category: ObservableCategory;
  /** The rows belong to a card that is touched to select it. */
  isSelecting: boolean;
  screenDelegate: ManageScreenDelegate;
}

/** 1234 becomes "1k". */
const abbreviate = (count: number) => (count < 1000 ? String(count) : `${Math.round(count / 1000)}k`);

/** What of a word book is due, or else its new words, each row leading to the game for it. */
export const DueRows = observer(function DueRows({ category, isSelecting, screenDelegate }: Props) {
  const { text, secondaryText, note } = usePalette();
  const { practisedSkills } = screenDelegate;
  const [first] = practisedSkills;
  // Most books have something due in the first skill: room for its row keeps the list still.
  if (first && category.totalCount > 0 && !category[first.counts]) return <View style={styles.row} />;
  const due = practisedSkills.filter(({ counts }) => category[counts]?.due);
  // The other skills begin with words that are known from the first.
  const shown = due.length > 0 || !first || !category[first.counts]?.new ? due : [first];
  return shown.map((skill) => {
    const { name, counts } = skill;
    const waiting = category[counts] ?? { due: 0, new: 0 };
    const parts = [
      ...(waiting.due > 0 ? [formatString(strings.due, abbreviate(waiting.due))] : []),
      ...(waiting.new > 0 ? [formatString(strings.new, abbreviate(waiting.new))] : []),
    ];
    const content = (
      <>
        <DefaultText kind="note" style={[styles.skill, { color: text }]}>
          {skillStrings[name]}
        </DefaultText>
        <DefaultText kind="note" style={[styles.counts, { color: secondaryText }]}>
          {parts.join(" · ")}
        </DefaultText>
        {isSelecting ? null : <Feather name="chevron-right" size={16} color={note} />}
      </>
    );
    return isSelecting ? (
      <View key={name} style={styles.row}>
        {content}
      </View>
    ) : (
      <Touchable key={name} style={styles.row} onPress={() => screenDelegate.practise(category, skill)}>
        {content}
      </Touchable>
    );
  });
});

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8, borderRadius: 8 },
  skill: { fontWeight: "600" },
  counts: { flex: 1 },
});
