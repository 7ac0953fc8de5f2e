/*
 * Defines the screen on which the learner finds a website to add, by typing an address or by
 * picking a suggestion. The view reads the model and hands events to the delegate, which changes
 * the model in turn. Typing clears the preview and filters the suggestions; submitting checks the
 * address and fills the preview, first with the bare host name and then with what the site tells
 * about itself. A site found either way can be opened in the reader or passed on to the edit
 * screen, where it is saved.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { TextField } from "@/ui-framework/controls/TextField";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { webReaderStrings } from "../../webReaderStrings";
import { FavoriteSiteItem } from "../FavoriteSiteItem";
import { CreateSiteScreenDelegate, ObservableCreateSiteScreen } from "./CreateSiteScreenDelegate";

export const CreateSiteScreenContainer = defineScreen({
  name: ScreenName.CREATE_SITE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  model: () => new ObservableCreateSiteScreen(),
  // The delegate takes the whole screen, since it needs the model, the navigator and the language
  // being learned.
  delegate: (screen) => new CreateSiteScreenDelegate(screen),
  topBar: ({ navigatorDelegate }) => {
    // Back and Done both just leave. A typed address is not kept by Done: that takes the add
    // button and then a save on the edit screen, which closes this screen too through its onSaved
    // callback.
    const close = () => navigatorDelegate.dismissScreen();
    return new ObservableTitleTopBar({
      title: strings.addNewWebsite,
      left: createBackButton(close),
      right: new ObservableTopBarButton({ testID: "ADD_BTN", text: strings.Done, onPress: close }),
    });
  },
  // Shows the suggestions already known before asking for remote ones, so the list need not wait
  // for the network. The same filter serves as the callback of that request and reads the search
  // text when it runs, so text typed in the meantime still counts.
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    // The model starts with isMatchUrl true, and only submitting a text that is no address makes
    // it false, so no error appears while an address is half typed. The next change of the text
    // takes the error away again. Submitting blanks changes nothing.
    const { searchInput, suggestSites, previewSite, isMatchUrl, screenLayout } = observableScreen;
    // The address can serve as the key of a suggestion because the filter gathers the sites in a
    // Map by address, which leaves no duplicates. The preview row gets no onPress and so is not
    // touchable itself; its two buttons act instead. A suggestion opens in the reader when
    // pressed, and its plus button leads to the edit screen.
    return (
      <Screen
        testID="CREATE_SITE_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageScrollView
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          keyboardShouldPersistTaps="handled"
        >
          <TextField
            testID="SITE_INPUT"
            label={webReaderStrings.typeAddress}
            hidesLabel
            placeholder={webReaderStrings.typeAddress}
            icon="search"
            value={searchInput}
            error={isMatchUrl ? undefined : webReaderStrings.noMatch}
            inputMode="url"
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            onChangeText={screenDelegate.onChangeText}
            onSubmitEditing={() => void screenDelegate.handleInputEnded()}
          />
          {previewSite ? (
            <Card testID="SITE_PREVIEW" style={styles.preview}>
              <FavoriteSiteItem
                text={previewSite.title ?? ""}
                image={previewSite.image}
                url={previewSite.url}
              />
              <View style={styles.buttons}>
                <Button
                  testID="READ_SITE_BTN"
                  kind="tinted"
                  size={ButtonSize.LARGE}
                  text={webReaderStrings.readNow}
                  onPress={() => screenDelegate.navigateToWebSearch(previewSite)}
                />
                <Button
                  testID="ADD_SITE_BTN"
                  size={ButtonSize.LARGE}
                  text={webReaderStrings.addSite}
                  onPress={() => screenDelegate.goToEdit(previewSite)}
                />
              </View>
            </Card>
          ) : null}
          {suggestSites.length > 0 ? (
            <View>
              <SectionHeader title={webReaderStrings.suggestions} />
              {suggestSites.map((site) => (
                <FavoriteSiteItem
                  key={site.url}
                  text={site.title ?? ""}
                  image={site.image}
                  url={site.url}
                  onPress={() => screenDelegate.navigateToWebSearch(site)}
                  right={
                    <IconButton
                      testID={`ADD_${site.alias}`}
                      icon="plus"
                      label={webReaderStrings.addSite}
                      onPress={() => screenDelegate.goToEdit(site)}
                    />
                  }
                />
              ))}
            </View>
          ) : null}
        </PageScrollView>
      </Screen>
    );
  },
});

/**
 * The buttons of the preview wrap, so that long translations or a narrow phone put the second one
 * below the first.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 16 },
  preview: { gap: 12 },
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
});
