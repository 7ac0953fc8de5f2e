import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SnackBar } from "@/ui-framework/messages/SnackBar";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_VOCABULARY_SNACK_BAR]: {
      wordbookName: string;
      goToWordBook(): void;
      /** The name is a message of its own, and `text` what can be done about it. */
      notVocab?: boolean;
      text?: string;
    };
  }
}

/** Says where a word went until the learner touches the screen. Messages that leave by themselves are snack bars. */
export const VocabularySnackBarContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_VOCABULARY_SNACK_BAR,
  view: (screen) => {
    const { wordbookName, goToWordBook, notVocab, text } = screen.passedProps;
    return (
      <LightBoxFrame {...toLightBoxViewProps(screen)} entrance="rise" containerStyle={() => styles.container}>
        {() => (
          <SnackBar
            text={notVocab ? wordbookName : `${strings.addedTo} ${wordbookName}`}
            actionText={notVocab ? text : strings.view}
            onAction={goToWordBook}
          />
        )}
      </LightBoxFrame>
    );
  },
});

const styles = StyleSheet.create({
  container: { justifyContent: "flex-end", padding: 16, paddingBottom: 32 },
});
