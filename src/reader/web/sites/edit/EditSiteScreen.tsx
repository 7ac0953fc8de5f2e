import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { TextField } from "@/ui-framework/controls/TextField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CategoryScreenFactory } from "@/wordbook/categories/CategoryScreenFactory";
import { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import { webReaderStrings } from "../../webReaderStrings";
import type { FavoriteSite } from "../FavoriteSite";
import { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import { SiteImage } from "../SiteImage";
import { EditSiteScreenDelegate, ObservableEditSiteScreen } from "./EditSiteScreenDelegate";

interface EditSiteParams {
  site: FavoriteSite;
  /** The site is in the learner's list already. */
  isUpdate: boolean;
  onSaved?(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_SITE_SCREEN]: EditSiteParams;
  }
}

interface Props {
  observableScreen: ObservableEditSiteScreen;
  screenDelegate: EditSiteScreenDelegate;
}

const EditSiteScreen = observer(function EditSiteScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { page } = usePalette();
  const { previewSite, isWrongAddress, isUpdate, screenLayout } = observableScreen;
  return (
    <Screen testID="EDIT_SITE_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
      <ScrollView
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
        <Button testID="SAVE_BTN" size={ButtonSize.LARGE} text={strings.save} onPress={screenDelegate.save} />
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
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 24 },
  picture: { alignItems: "center", gap: 4 },
});

export const EditSiteScreenContainer = defineScreen({
  name: ScreenName.EDIT_SITE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  factory: CategoryScreenFactory<EditSiteParams>,
  model: ({ passedProps }) => new ObservableEditSiteScreen(passedProps.site, passedProps.isUpdate),
  delegate: ({
    eventBus,
    passedProps,
    screenFactory,
    observableScreen,
    navigatorDelegate,
    dialogDelegate,
    rootStore,
  }) => {
    const actionMenuDelegate = screenFactory.createActionMenuDelegate();
    return new EditSiteScreenDelegate(observableScreen, {
      manageFavoriteSiteDelegate: new ManageFavoriteSiteDelegate(eventBus, rootStore.setStore),
      dialogDelegate,
      actionMenuDelegate,
      pictureDelegate: new TermPictureDelegate(
        eventBus,
        rootStore.userStore,
        actionMenuDelegate,
        new RequestDialogs(dialogDelegate),
        navigatorDelegate,
      ),
      navigatorDelegate,
      onSaved: passedProps.onSaved,
    });
  },
  title: ({ passedProps }) => passedProps.site.title ?? "",
  view: ({ observableScreen, screenDelegate }) => (
    <EditSiteScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
