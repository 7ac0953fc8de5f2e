import { observer } from "mobx-react-lite";
import { FlatList, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "../../containers/OpenScreen";
import { Screen } from "../../containers/Screen";
import { Button } from "../../controls/Button";
import { SectionRow } from "../../controls/SectionRow";
import { StateView } from "../../controls/StateView";
import { TextField } from "../../controls/TextField";
import type { ExampleScreenDelegate } from "./ExampleScreenDelegate";
import type { ExampleScreenFactory } from "./ExampleScreenFactory";
import { ExampleScreenIds } from "./ExampleScreenIds";
import { exampleScreenResponsiveStyles } from "./exampleScreenStyles";
import { exampleStrings } from "./exampleStrings";
import type { ObservableExampleScreen } from "./ObservableExampleScreen";

type Props = OpenScreen<object, ExampleScreenFactory, ObservableExampleScreen, ExampleScreenDelegate>;

export const ExampleScreen = observer(function ExampleScreen(props: Props) {
  const { observableScreen, screenDelegate, themeStore } = props;
  const { theme } = themeStore;
  const { screenLayout, words } = observableScreen;
  const styles = exampleScreenResponsiveStyles.compile(screenLayout, theme);
  return (
    <Screen testID={ExampleScreenIds.SCREEN} observableScreen={observableScreen}>
      <View style={styles.content}>
        <WordForm theme={theme} observableScreen={observableScreen} screenDelegate={screenDelegate} />
        <FlatList
          data={words}
          keyExtractor={(word) => word}
          renderItem={({ item }) => (
            <SectionRow
              theme={theme}
              screenLayout={screenLayout}
              leftText={item}
              showArrow
              onPress={() => screenDelegate.askToDelete(item)}
            />
          )}
          ListEmptyComponent={<StateView theme={theme} kind="empty" text={exampleStrings.noWords} />}
        />
      </View>
    </Screen>
  );
});

/** A view of its own, so that typing does not draw the list again. */
const WordForm = observer(function WordForm(
  props: Pick<Props, "observableScreen" | "screenDelegate"> & { theme: Theme },
) {
  const { theme, observableScreen, screenDelegate } = props;
  const styles = exampleScreenResponsiveStyles.compile(observableScreen.screenLayout, theme);
  return (
    <View style={styles.form}>
      <TextField
        testID={ExampleScreenIds.WORD_INPUT}
        theme={theme}
        label={exampleStrings.newWord}
        error={observableScreen.hasInput ? exampleStrings.alreadyThere : undefined}
        value={observableScreen.input}
        onChangeText={screenDelegate.onChangeInput}
        onSubmitEditing={screenDelegate.add}
        style={styles.field}
      />
      <Button
        testID={ExampleScreenIds.ADD_BTN}
        theme={theme}
        size={ButtonSize.LARGE}
        text={strings.add}
        disabled={!observableScreen.canAdd}
        style={styles.button}
        onPress={screenDelegate.add}
      />
    </View>
  );
});
