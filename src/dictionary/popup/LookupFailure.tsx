import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { dictionaryStrings } from "../dictionaryStrings";
import type { PopupPartProps } from "./PopupPartProps";

/** Why the card has nothing to say, and the way on. */
export const LookupFailure = observer(function LookupFailure(props: PopupPartProps) {
  const { theme, colors, observableScreen, observableTranslateScreen, screenDelegate } = props;
  const { translateState, translateError } = observableTranslateScreen.translateFullListState;
  const hasFailed = translateState === ActivityState.ERROR;
  const { unknownWord, offlineWord, failedWord } = dictionaryStrings;
  const reason = translateError === ErrorCode.GENERAL__NETWORK_ERROR ? offlineWord : failedWord;
  return (
    <View style={styles.failure}>
      <DefaultText testID="LOOKUP_FAILURE" style={{ color: colors.example }}>
        {hasFailed ? reason : unknownWord}
      </DefaultText>
      {hasFailed ? (
        <Button
          theme={theme}
          kind="tinted"
          size={ButtonSize.SMALL}
          text={strings.tryAgain}
          onPress={() => screenDelegate.translate(observableScreen.text)}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: "flex-start", gap: 12, paddingHorizontal: 16, paddingTop: 4 },
});
