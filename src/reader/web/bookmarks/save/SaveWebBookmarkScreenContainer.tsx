import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import { webReaderStrings } from "../../webReaderStrings";
import { ObservableSaveWebBookmarkScreen } from "./ObservableSaveWebBookmarkScreen";
import { SaveBookmarkScreen } from "./SaveBookmarkScreen";
import { SaveWebBookmarkScreenDelegate } from "./SaveWebBookmarkScreenDelegate";

export const SaveWebBookmarkScreenContainer = defineScreen({
  name: ScreenName.SAVE_WEB_BOOK_MARK_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.SAVE_WEB_BOOK_MARK_SCREEN, {
    testID: "SAVE_WEB_BOOK_MARK_SCREEN_TOP_BAR",
  }),
  model: ({ componentId, passedProps }) =>
    new ObservableSaveWebBookmarkScreen(componentId, passedProps.title),
  delegate: ({ eventBus, props, passedProps, screenFactory, observableScreen, navigatorDelegate }) => {
    const { setStore } = props.rootStore;
    return new SaveWebBookmarkScreenDelegate(
      observableScreen,
      passedProps,
      new WebBookmarkDelegate(eventBus, setStore),
      new WebArticleDelegate(eventBus, setStore),
      screenFactory.createDialogDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    );
  },
  title: ({ passedProps }) =>
    passedProps.isEdit ? webReaderStrings.renameBookmark : webReaderStrings.addBookmark,
  view: ({ observableScreen, screenDelegate }) => (
    <SaveBookmarkScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
