import { InnerFormScreenStyle } from "@/account/forms/FormScreenStyle";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { SettingScreenFactory } from "../shared/SettingScreenFactory";
import { SettingsPage } from "../shared/SettingsPage";
import { ChoiceScreenDelegate } from "./ChoiceScreenDelegate";
import type { ChoiceSetting } from "./ChoiceSetting";
import { ObservableChoiceScreen } from "./ObservableChoiceScreen";
import { RadioOption } from "./RadioOption";

/** Makes the container of a screen on which one of several values is chosen, and stored when the screen is left. */
export function defineChoiceScreen<Value>(setting: ChoiceSetting<Value>) {
  const { name, getTitle, testID, topBarId, getChoices, getDescription, getCurrent } = setting;
  return defineScreen({
    name,
    factory: SettingScreenFactory,
    styles: createScreenStyles(InnerFormScreenStyle, name, {
      testID: topBarId,
      // A swipe would close the screen without a word, and forget the choice.
      base: { popGesture: false },
    }),
    model: ({ componentId, props }) =>
      new ObservableChoiceScreen(componentId, name, getCurrent(props.rootStore)),
    delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate }) =>
      new ChoiceScreenDelegate(
        setting,
        eventBus,
        observableScreen,
        screenFactory.createSettingSaveDelegate(),
        navigatorDelegate,
      ),
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar(getTitle(), createBackButton(screenDelegate.save)),
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view: ({ themeStore, observableScreen, screenDelegate }) => {
      const look = { theme: themeStore.theme, screenLayout: observableScreen.screenLayout };
      const description = getDescription?.();
      return (
        <SettingsPage testID={testID} theme={look.theme} observableScreen={observableScreen}>
          <SectionGroup
            {...look}
            description={
              description ? (
                <DefaultText kind="note" style={{ color: getPalette(look.theme).note }}>
                  {description}
                </DefaultText>
              ) : undefined
            }
          >
            {getChoices().map(({ value, text, description }) => (
              <RadioOption
                {...look}
                key={text}
                text={text}
                description={description}
                value={value}
                isSelected={value === observableScreen.choice}
                onSelect={screenDelegate.choose}
              />
            ))}
          </SectionGroup>
        </SettingsPage>
      );
    },
  });
}
