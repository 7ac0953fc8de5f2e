import type { Observer } from "@/core/observer/Observer";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { ObservableTouchableTopBar } from "@/ui-framework/models/ObservableTouchableTopBar";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { AddVocabularyScreenIds as Ids } from "../add/AddVocabularyScreenIds";

interface Screen {
  props: { rootStore: { setStore: ObservableSetStore } };
  observer: Observer;
  screenFactory: Pick<ScreenFactory, "createSetSelectionMenuDelegate">;
  navigatorDelegate: { dismissScreen(): void };
}

/** The bar of a form that adds a word: it says to which language, and changes it. */
export function createSetTopBar(
  { props, observer, screenFactory, navigatorDelegate }: Screen,
  save: () => void,
): ObservableTouchableTopBar {
  const { setStore } = props.rootStore;
  const setMenu = screenFactory.createSetSelectionMenuDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
  const topBar = new ObservableTouchableTopBar(
    Ids.SHOW_SET_SELECTION_MENU_BTN,
    "",
    undefined,
    () => setMenu.showActiveSetsForSetSelection(),
    createBackButton(() => navigatorDelegate.dismissScreen()),
    new ObservableTopBarButton(Ids.SAVE_BTN, strings.save, null, save),
  );
  observer.autorun(() => {
    topBar.text = setStore.currentSet?.setName ?? "";
    topBar.icon = setStore.currentSet?.learningCountryCode;
  });
  return topBar;
}
