/*
 * Defines the form in which a word book gets its name and cover, for creating and editing alike.
 * Input goes to the delegate, which changes the model, and the view shows what the model then
 * holds. Saving is left to the delegate as well; a name already in use comes back as a flag, which
 * puts an error at the field and scrolls it into sight.
 */
import { type ComponentRef, useEffect, useRef } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { coverImages } from "../../coverImages";
import { BookCover } from "../../library/BookCover";
import { categoryBoxStrings } from "../categoryBoxStrings";
import {
  type AddWordBookParams,
  AddWordBookScreenDelegate,
  ObservableAddWordBookScreen,
} from "./AddWordBookScreenDelegate";

/**
 * Side of a cover on offer. The preview beside the name has its own size, 96.
 */
const SIZE = 58;

/**
 * Ties the screen name to its parameters by merging into the framework's interface; without the
 * entry the name would have no parameter type here.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_WORDBOOK_CONTAINER]: AddWordBookParams;
  }
}

/** The name and the cover of a word book. */
export const AddWordBookContainer = defineScreen({
  name: ScreenName.ADD_WORDBOOK_CONTAINER,
  topBarID: "ADD_WORDBOOK_CONTAINER_TOP_BAR",
  // Only the category is taken into the model. The callbacks among the parameters are read by the
  // delegate.
  model: ({ passedProps }) => new ObservableAddWordBookScreen(passedProps.category),
  delegate: (screen) => new AddWordBookScreenDelegate(screen),
  // The title depends on the passed category, not on what is typed, so it stays the same while the
  // form is open.
  topBar: ({ passedProps, screenDelegate }) =>
    new ObservableTitleTopBar({
      title: passedProps.category ? categoryBoxStrings.editTitle : strings.Create_Wordbook,
      left: createBackButton(screenDelegate.close),
    }),
  // Shares `close` with the top bar button, so both dismiss the screen and call `onClose`. Nothing
  // is saved on this way out.
  onBack: ({ screenDelegate }) => {
    screenDelegate.close();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    // The hooks below must run on every render in the same order, so no early return may be put
    // before them.
    const { categoryName, categoryImage, isSaving, isNameTaken, screenLayout } = observableScreen;
    const { secondaryText } = usePalette();
    const page = useRef<ComponentRef<typeof ScrollView>>(null);
    // The button may be a whole screen below the name.
    useEffect(() => {
      // Runs when the flag changes. Each save first sets it back to false, so trying the same
      // taken name again can bring the field into view again.
      if (isNameTaken) page.current?.scrollTo({ y: 0 });
    }, [isNameTaken]);
    // The save button is disabled for a blank name and during a save, but submitting from the
    // keyboard does not pass through it; `save` checks both itself. Taps are handled while the
    // keyboard is open, so a cover can be chosen without closing it first. With a picture of the
    // learner's own, no cover is marked as checked, since none has its address as id. Cover labels
    // count from 1, though the index starts at 0.
    return (
      <Screen testID="ADD_WORDBOOK_CONTAINER" observableScreen={observableScreen}>
        <PageScrollView
          ref={page}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
        >
          <View style={styles.top}>
            <BookCover image={categoryImage} name={categoryName} width={96} height={96} />
            <TextField
              testID="WORD_BOOK_NAME_INPUT"
              label={categoryBoxStrings.name}
              placeholder={categoryBoxStrings.nameHint}
              autoFocus
              maxLength={100}
              error={isNameTaken ? categoryBoxStrings.nameTaken : undefined}
              value={categoryName}
              onChangeText={screenDelegate.onChangeName}
              onSubmitEditing={screenDelegate.save}
              style={styles.name}
            />
          </View>
          <DefaultText kind="label" style={{ color: secondaryText }}>
            {categoryBoxStrings.cover}
          </DefaultText>
          <View role="radiogroup" aria-label={categoryBoxStrings.cover} style={styles.covers}>
            {coverImages.map(({ id }, index) => (
              <Touchable
                key={id}
                testID={`COVER_BTN_${id}`}
                role="radio"
                aria-checked={id === categoryImage}
                aria-label={formatString(categoryBoxStrings.coverNumber, index + 1)}
                style={[styles.cover, { borderColor: id === categoryImage ? paint.accent : "transparent" }]}
                onPress={() => screenDelegate.selectImage(id)}
              >
                <BookCover image={id} name="" width={SIZE} height={SIZE} />
              </Touchable>
            ))}
          </View>
          <Button
            testID="WORD_BOOK_PICTURE_BTN"
            kind="text"
            icon="image"
            text={categoryBoxStrings.ownPicture}
            onPress={screenDelegate.choosePicture}
          />
          <Button
            testID="SAVE_BTN"
            size={ButtonSize.X_LARGE}
            text={observableScreen.oldName === undefined ? categoryBoxStrings.create : strings.Save}
            disabled={!categoryName.trim() || isSaving}
            onPress={screenDelegate.save}
          />
        </PageScrollView>
      </Screen>
    );
  },
});

/**
 * A cover takes 58 plus twice the border of 3 and the padding of 1, which is 66. Five in a row
 * with gaps of 6 need 354. The border is there but transparent on covers not chosen, so choosing
 * one does not shift the others.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 16 },
  top: { flexDirection: "row", alignItems: "center", gap: 16 },
  name: { flex: 1 },
  covers: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
  cover: { borderWidth: 3, borderRadius: 12, padding: 1 },
});
