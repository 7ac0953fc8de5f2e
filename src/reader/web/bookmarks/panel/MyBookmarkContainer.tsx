/*
 * Defines the bookmark list as a light box. The delegate part joins the stores and menus of the
 * app to what the opener passed, and the view part draws the list in a sheet with that delegate.
 * The opener can hand over a way to open pages and a theme.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { ThemeProvider, useTheme } from "@/ui-framework/styles/ThemeContext";
import { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import type { WebReaderParams } from "../../WebReaderParams";
import { MyBookmarkScreen } from "./MyBookmarkScreen";
import { MyBookmarkScreenDelegate } from "./MyBookmarkScreenDelegate";

/**
 * Merges into the shared parameter map, so that code opening this light box has its parameters
 * checked by name. Both are optional, so an opener may pass an empty object.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MY_BOOK_MARK_SCREEN]: {
      /** Goes to a page in the reader that is open; without it a reader opens. */
      open?(page: WebReaderParams): void;
      /** That of the reader below, where it has its own. */
      theme?: Theme;
    };
  }
}

export const MyBookmarkContainer = defineLightBox({
  name: ScreenName.MY_BOOK_MARK_SCREEN,
  delegate: ({ eventBus, passedProps, navigatorDelegate, dialogDelegate, rootStore }) => {
    // The theme is used twice: the delegate gets it here, and the view below applies it to the
    // sheet.
    return new MyBookmarkScreenDelegate({
      navigatorDelegate,
      dialogDelegate: dialogDelegate,
      setSelectionMenuDelegate: new SetSelectionMenuDelegate({ eventBus, rootStore, navigatorDelegate }),
      webBookmarkDelegate: new WebBookmarkDelegate(eventBus, rootStore.setStore),
      webArticleDelegate: new WebArticleDelegate(eventBus, rootStore.setStore),
      theme: passedProps.theme,
      openPage: passedProps.open,
    });
  },
  view: (screen) => {
    // The theme around the light box is only the fallback: one passed by the opener wins. The
    // provider wraps the whole sheet, so the frame and its content share the same colours.
    const theme = useTheme();
    const { screenLayout } = screen.observableScreen;
    return (
      <ThemeProvider theme={screen.passedProps.theme ?? theme}>
        <SheetFrame {...toLightBoxViewProps(screen)} testID="MY_BOOK_MARK_SCREEN" label={strings.MyBookmarks}>
          <MyBookmarkScreen
            screenLayout={screenLayout}
            set={screen.props.rootStore.setStore}
            screenDelegate={screen.screenDelegate}
          />
        </SheetFrame>
      </ThemeProvider>
    );
  },
});
