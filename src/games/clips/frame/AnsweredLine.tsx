import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { SubtitleLine } from "@/video/subtitles/SubtitleLine";
import { gameViewStrings } from "../../framework/views/gameViewStrings";
import { stage } from "../../framework/views/stage";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

interface Props {
  screen: ObservableClipGameScreen;
  delegate: ClipGameDelegate;
  index: number;
  goOn(): void;
}

/** The line with its translation, in which every word can be looked up, and the way to the next one. */
export const AnsweredLine = observer(function AnsweredLine({ screen, delegate, index, goOn }: Props) {
  return (
    <>
      <View testID="ANSWERED_LINE" style={styles.card}>
        <SubtitleLine
          observableScreen={screen.observableVideoDetailScreen}
          lookupDelegate={delegate.tools.lookupDelegate}
          index={index}
          isLarge
          color={stage.text}
          translationColor={stage.secondaryText}
        />
      </View>
      <Button
        testID="GO_ON_BTN"
        theme={Theme.DARK}
        size={ButtonSize.X_LARGE}
        text={gameViewStrings.goOn}
        onPress={goOn}
      />
    </>
  );
});

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: corners.card, backgroundColor: stage.control },
});
