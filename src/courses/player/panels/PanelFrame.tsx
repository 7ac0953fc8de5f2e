import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { stage } from "@/games/framework/views/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";

interface Props {
  testID: string;
  picture: PictureSource;
  title: string;
  text?: string;
  /** Below the text. */
  children?: ReactNode;
  /** The ways on. */
  buttons: ReactNode;
}

/** A moment before or after the questions: Tovi, what there is to say, and the ways on. */
export const PanelFrame = ({ testID, picture, title, text, children, buttons }: Props) => (
  <ScrollView testID={testID} contentContainerStyle={styles.content}>
    <View style={styles.main}>
      <Picture source={picture} width={140} />
      <DefaultText kind="title" role="heading" style={styles.title}>
        {title}
      </DefaultText>
      {text ? <DefaultText style={styles.text}>{text}</DefaultText> : null}
      {children}
    </View>
    <View style={styles.buttons}>{buttons}</View>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, width: "100%", maxWidth: 480, alignSelf: "center", gap: 24 },
  main: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  title: { color: stage.text, textAlign: "center" },
  text: { color: stage.secondaryText, textAlign: "center" },
  buttons: { gap: 8 },
});
