import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { stage } from "./stage";

/** What to do, above the card of a question. */
export const Instruction = ({ text }: { text: string }) => (
  <DefaultText style={styles.text}>{text}</DefaultText>
);

const styles = StyleSheet.create({
  text: { color: stage.secondaryText, textAlign: "center", paddingBottom: 8 },
});
