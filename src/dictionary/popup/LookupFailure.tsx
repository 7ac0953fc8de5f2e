/*
 * Tells why a look-up brought nothing and, in most kinds of miss, offers one button.
 * `describeMiss` finds the reason from the text and the states of the translation and the
 * dictionary. As these are observed, the message follows them when they change.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { offlineStrings } from "../offline/offlineStrings";
import { describeMiss } from "../views/describeMiss";
import type { PopupPartProps } from "./PopupPartProps";

/** Why the card has nothing to say, and the way on. */
export const LookupFailure = observer(function LookupFailure(props: PopupPartProps) {
  const { colors, observableScreen, observableTranslateScreen, screenDelegate } = props;
  // For the kind "empty" the message stands alone, without a button.
  const { kind, text } = describeMiss(
    observableScreen.text,
    observableTranslateScreen.translateFullListState,
    observableScreen.dictionaryState,
  );
  // Where it is set, it gives the button both its name and its action; otherwise both are those of
  // a retry. The two choices must stay alike, or the name would not fit the press.
  const { getDictionary } = screenDelegate;
  return (
    <View style={styles.failure}>
      <DefaultText testID="LOOKUP_FAILURE" role="alert" kind="translation" style={{ color: colors.example }}>
        {text}
      </DefaultText>
      {kind !== "empty" ? (
        <Button
          testID="LOOKUP_WAY_ON"
          kind="tinted"
          size={ButtonSize.SMALL}
          text={getDictionary ? offlineStrings.getDictionary : strings.tryAgain}
          onPress={getDictionary ?? screenDelegate.retry}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: "flex-start", gap: 4, paddingHorizontal: 16 },
});
