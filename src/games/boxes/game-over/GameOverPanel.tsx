/*
 * Lays out a picture, a heading and the caller's children in one centred column that can scroll.
 * It holds no state and no buttons: the ways on come in as children.
 */
import type { ReactNode } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";

interface Props {
  testID?: string;
  title: string;
  hasPicture?: boolean;
  /**
   * Applied after the panel's own content style, so it wins where both set a value: a padding of 0
   * here replaces the 24.
   */
  mainStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fills the screen with the news that a game has ended early. */
export function GameOverPanel({ testID, title, hasPicture = true, mainStyles, children }: Props) {
  return (
    <ScrollView testID={testID} style={styles.panel} contentContainerStyle={[styles.content, mainStyles]}>
      {hasPicture ? <Picture source={Images.BgGameOver} width={128} /> : null}
      <DefaultText kind="title" role="heading" style={styles.title}>
        {title}
      </DefaultText>
      {children}
    </ScrollView>
  );
}

/**
 * flexGrow centres short content in the full height and still lets tall content grow and scroll.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: stage.ground },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 20, padding: 24 },
  title: { color: stage.accent, textAlign: "center" },
});
