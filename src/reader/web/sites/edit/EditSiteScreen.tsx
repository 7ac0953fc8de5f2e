/*
 * Defines the screen on which a site's picture, title and address are changed before it is saved.
 * The fields show the model's edited copy, and each change goes through the delegate's edit, which
 * replaces that copy and so draws the fields anew. Nothing reaches the learner's list until the
 * save button is pressed. The same screen serves for new sites and saved ones; the latter can also
 * be deleted here.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { TextField } from "@/ui-framework/controls/TextField";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { webReaderStrings } from "../../webReaderStrings";
import { SiteImage } from "../SiteImage";
import {
  type EditSiteParams,
  EditSiteScreenDelegate,
  ObservableEditSiteScreen,
} from "./EditSiteScreenDelegate";

/**
 * Merges this screen's parameters into the shared interface, so that the screen name and the props
 * passed with it are tied together by type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_SITE_SCREEN]: EditSiteParams;
  }
}

export const EditSiteScreenContainer = defineScreen({
  name: ScreenName.EDIT_SITE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // The passed site becomes both the untouched original and the first state of the edited copy.
  // The original is needed later to find the entry in the list.
  model: ({ passedProps }) => new ObservableEditSiteScreen(passedProps.site, passedProps.isUpdate),
  delegate: (screen) => new EditSiteScreenDelegate(screen),
  // Comes from the passed site, not from the edited copy, so the bar keeps the old title while a
  // new one is typed.
  title: ({ passedProps }) => passedProps.site.title ?? "",
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    // isWrongAddress is set by a failed save, not while typing, and goes away once the address is
    // edited. A new site has isUpdate false and shows no delete button, as there is no entry to
    // remove yet.
    const { previewSite, isWrongAddress, isUpdate, screenLayout } = observableScreen;
    // A missing title or address becomes an empty text, so the fields have a value from the start.
    return (
      <Screen testID="EDIT_SITE_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
        <PageScrollView
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          keyboardShouldPersistTaps="handled"
        >
          <View style={styles.picture}>
            <SiteImage image={previewSite.image} alias={previewSite.alias} size={96} />
            <Button
              testID="SITE_PICTURE_BTN"
              kind="text"
              text={webReaderStrings.picture}
              onPress={screenDelegate.chooseImage}
            />
          </View>
          <TextField
            testID="SITE_TITLE_INPUT"
            label={strings.Title}
            placeholder={strings.enterAName}
            value={previewSite.title ?? ""}
            onChangeText={(title) => screenDelegate.edit({ title })}
          />
          <TextField
            testID="SITE_URL_INPUT"
            label={webReaderStrings.siteAddress}
            value={previewSite.url ?? ""}
            error={isWrongAddress ? webReaderStrings.wrongAddress : undefined}
            inputMode="url"
            autoCapitalize="none"
            autoCorrect={false}
            onChangeText={(url) => screenDelegate.edit({ url })}
          />
          <Button
            testID="SAVE_BTN"
            size={ButtonSize.LARGE}
            text={strings.save}
            onPress={screenDelegate.save}
          />
          {isUpdate ? (
            <Button
              testID="DELETE_SITE_BTN"
              kind="quiet"
              icon="trash-2"
              size={ButtonSize.LARGE}
              text={strings.Delete_website}
              onPress={screenDelegate.remove}
            />
          ) : null}
        </PageScrollView>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 24 },
  picture: { alignItems: "center", gap: 4 },
});
