/*
 * Builds a whole settings screen out of one ChoiceSetting: a list of radio options, with a search
 * field if the setting asks for one. The stored value is read into the screen's model, a press on
 * an option goes to the delegate's choose, and both the top bar's button and onBack leave through
 * its save. The search text lives in the same model as the choice, and the view filters the list
 * by it before drawing.
 */
import { StyleSheet } from "react-native";
import type { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { toSearchText } from "@/core/text/toSearchText";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import {
  ChoiceScreenDelegate,
  type ChoiceSetting,
  ObservableChoiceScreen,
  type SettingChoice,
} from "./ChoiceScreenDelegate";
import { RadioOption } from "./RadioOption";

function findChoices<Value>(
  choices: readonly SettingChoice<Value>[],
  text: string,
): readonly SettingChoice<Value>[] {
  const wanted = toSearchText(text);
  // Nothing to look for: the whole list comes back, as the same array and not a copy.
  if (!wanted) return choices;
  // A choice's own isNamed decides first, and it gets the text as typed. Its false is final; the
  // search in text and description is used where isNamed is absent or gives null or undefined.
  return choices.filter(
    (choice) =>
      choice.isNamed?.(text) ?? toSearchText(`${choice.text}\n${choice.description ?? ""}`).includes(wanted),
  );
}

/** Makes the container of a screen on which one of several values is chosen, and stored when the screen is left. */
export function defineChoiceScreen<Value, Name extends ScreenName>(setting: ChoiceSetting<Value, Name>) {
  // Taken off the setting, these functions run without it as their this, so they must not rely on
  // this.
  const { name, getTitle, testID, topBarId, getChoices, getDescription, getCurrent, isSearchable } = setting;
  return defineScreen({
    name,
    topBarID: topBarId,
    // The stored value is also the first choice, so its option is marked on opening. Options are
    // compared with ===, so a value that is an object must be the very one that getChoices offers.
    model: ({ rootStore }) => new ObservableChoiceScreen(getCurrent(rootStore)),
    delegate: (screen) => new ChoiceScreenDelegate(setting, screen),
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar({ title: getTitle(), left: createBackButton(screenDelegate.save) }),
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    onUnmount: ({ rootStore }) => setting.preview?.(rootStore),
    view: ({ observableScreen, screenDelegate }) => {
      // A hook, so it stays at the top of the view, outside every condition.
      const { note } = usePalette();
      const description = getDescription?.();
      const choices = findChoices(getChoices(), observableScreen.searchText);
      return (
        <SettingsPage testID={testID} observableScreen={observableScreen}>
          {isSearchable ? (
            <TextField
              testID="SEARCH_INPUT"
              hidesLabel
              label={strings.placeholder_search}
              placeholder={strings.placeholder_search}
              icon="search"
              autoCorrect={false}
              value={observableScreen.searchText}
              onChangeText={(text) => {
                // Touches the search alone: a selected option that is filtered out stays selected,
                // and is marked again once the text is cleared.
                observableScreen.searchText = text;
              }}
              style={styles.search}
            />
          ) : null}
          <SectionGroup
            testID={setting.listId}
            description={
              description ? (
                <DefaultText kind="note" style={{ color: note }}>
                  {description}
                </DefaultText>
              ) : undefined
            }
          >
            {choices.map((choice) => (
              <RadioOption
                {...choice}
                key={choice.text}
                isSelected={choice.value === observableScreen.choice}
                onSelect={screenDelegate.choose}
              />
            ))}
          </SectionGroup>
          {choices.length === 0 ? <StateView kind="empty" /> : null}
        </SettingsPage>
      );
    },
  });
}

const styles = StyleSheet.create({ search: { marginHorizontal: 16, marginBottom: 8 } });
