import { StyleSheet } from "react-native";
import { DefaultText } from "../controls/DefaultText";

export function ReportLine({ text }: { text: string }) {
  return (
    <DefaultText role="status" kind="note" numberOfLines={1} style={styles.line}>
      {text}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: "stretch", padding: 12, color: "#C2C6DC", backgroundColor: "#000000" },
});
