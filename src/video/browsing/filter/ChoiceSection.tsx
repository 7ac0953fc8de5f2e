import { StyleSheet, View } from "react-native";
import { Chip } from "@/ui-framework/controls/Chip";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";

interface Choice {
  key: string;
  text: string;
  isSelected: boolean;
  onPress(): void;
}

interface Props {
  title: string;
  /** "checkbox" where several may be selected. */
  role: "radio" | "checkbox";
  choices: readonly Choice[];
  /** Shows all that there is to choose from. */
  onAction?(): void;
}

/** One part of a filter. */
export function ChoiceSection({ title, role, choices, onAction }: Props) {
  return (
    <View style={styles.section}>
      <SectionHeader title={title} onAction={onAction} />
      <View style={styles.chips}>
        {choices.map(({ key, ...choice }) => (
          <Chip key={key} testID={key} role={role} {...choice} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingBottom: 24 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
