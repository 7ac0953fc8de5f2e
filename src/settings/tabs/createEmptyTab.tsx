/*
 * Builds a whole screen definition from a name, a title and the key of a text: a top bar over an
 * empty-state view. The name also serves as testID and goes to createScreenStyles.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { tabStrings } from "./tabStrings";

/** Holds the place of a tab until its feature registers a screen of that name. */
export const createEmptyTab = (name: ScreenName, title: string, text: keyof typeof tabStrings) =>
  defineScreen({
    name,
    styles: createScreenStyles(PrimaryScreenStyle, name),
    topBar: () => new ObservableTitleTopBar(title),
    // The text is looked up during rendering, whereas the title was already a finished string when
    // createEmptyTab was called.
    view: ({ themeStore, observableScreen }) => (
      <Screen testID={name} observableScreen={observableScreen}>
        <StateView theme={themeStore.theme} kind="empty" text={tabStrings[text]} />
      </Screen>
    ),
  });
