/*
 * Defines the screen that names a page to be kept, and leaves the drawing to SaveBookmarkScreen.
 * The model starts with the title that the caller passed, and the form gets that same model to
 * show and to watch.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import { webReaderStrings } from "../../webReaderStrings";
import { ObservableSaveWebBookmarkScreen } from "./ObservableSaveWebBookmarkScreen";
import { SaveBookmarkScreen } from "./SaveBookmarkScreen";
import { SaveWebBookmarkScreenDelegate } from "./SaveWebBookmarkScreenDelegate";

export const SaveWebBookmarkScreenContainer = defineScreen({
  name: ScreenName.SAVE_WEB_BOOK_MARK_SCREEN,
  topBarID: "SAVE_WEB_BOOK_MARK_SCREEN_TOP_BAR",
  // Read once as the starting text; the typed name then lives in the model alone.
  model: ({ passedProps }) => new ObservableSaveWebBookmarkScreen(passedProps.title),
  delegate: ({ eventBus, passedProps, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) => {
    const { setStore } = rootStore;
    return new SaveWebBookmarkScreenDelegate(
      observableScreen,
      passedProps,
      new WebBookmarkDelegate(eventBus, setStore),
      new WebArticleDelegate(eventBus, setStore),
      dialogDelegate,
      navigatorDelegate,
    );
  },
  title: ({ passedProps }) =>
    passedProps.isEdit ? webReaderStrings.renameBookmark : webReaderStrings.addBookmark,
  // Rendered as a component of its own, so that the name is read inside its observer and typing
  // redraws the form.
  view: ({ observableScreen, screenDelegate }) => (
    <SaveBookmarkScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
