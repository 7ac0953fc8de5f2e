import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import type { Layout } from "../styles/Layout";
import { Transition } from "./Transition";

interface Props {
  testID?: string;
  layout: Layout;
  /** What was reached. */
  children: ReactNode;
  /** What stands above the buttons: a question, or a failure. */
  note?: ReactNode;
  /** The ways on. */
  buttons: ReactNode;
}

/** The end of a game or lesson. On a lying phone the ways on stand beside the result. */
export const ResultPage = observer(function ResultPage({ testID, layout, children, note, buttons }: Props) {
  const isLying = layout.width > layout.height;
  return (
    <Transition>
      <ScrollView
        testID={testID}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, isLying ? styles.lying : undefined]}
      >
        <View style={[styles.result, isLying ? styles.shrinking : undefined]}>{children}</View>
        <View style={[styles.ways, isLying ? styles.beside : undefined]}>
          {note}
          <View style={styles.buttons}>{buttons}</View>
        </View>
      </ScrollView>
    </Transition>
  );
});

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: "center",
    width: "100%",
    maxWidth: columnWidths.form,
    alignSelf: "center",
    gap: 24,
  },
  lying: { flexDirection: "row", alignItems: "center", maxWidth: columnWidths.wide, gap: 48 },
  result: { gap: 12 },
  shrinking: { flexShrink: 1 },
  ways: { gap: 24 },
  beside: { flexGrow: 1, flexBasis: 280, maxWidth: 380 },
  buttons: { gap: 12 },
});
