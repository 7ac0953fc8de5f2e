/*
 * Defines the light box in which a video is put into lists or taken out of them. The model holds
 * the name being typed, the lists being saved and whether a save failed; the view reads these and
 * hands every tap to the delegate. The marks, notes and pictures of the rows come from the
 * contents that the delegate loads on mounting and again after each change.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { scenes } from "@/core/theme/Images";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { videoStrings } from "../../videoStrings";
import { describePlayList, PlayListRow } from "../PlayListRow";
import { playListStrings } from "../playListStrings";
import { ObservablePlayListAddScreen, PlayListAddScreenDelegate } from "./PlayListAddScreenDelegate";

/** The learner's lists, marked where they hold the video. */
export const PlayListAddScreenContainer = defineLightBox({
  name: ScreenName.PLAY_LIST_ADD_SCREEN,
  model: () => new ObservablePlayListAddScreen(),
  delegate: (screen) => new PlayListAddScreenDelegate(screen),
  // Nothing waits for this: until its contents arrive, a list is shown unmarked, without a note.
  onMount: ({ screenDelegate }) => screenDelegate.loadAllPlayList(),
  view: (screen) => {
    const { rootStore, observableScreen, screenDelegate } = screen;
    // For `namePlayList`, null and an empty string differ: null shows the row for a new list, an
    // empty string shows the open text field.
    const { namePlayList, hasFailed, saving } = observableScreen;
    // The rows take their counts from the same loaded contents that `has` looks into, so mark and
    // count agree.
    const { playListDelegate } = screenDelegate;
    // May be missing. Its row is drawn all the same: `has` then answers false, and `isSaving`
    // looks for a list that is being made, so the row is locked meanwhile.
    const { favorite } = rootStore.setStore;
    const { text, error } = usePalette();
    // The button for creating appears only once the name holds more than blanks, but the
    // keyboard's submit key reaches `create` at any time, which is why `create` checks the name
    // itself. A list that is being saved locks its own row, while the others can still be tapped.
    // `keyboardShouldPersistTaps` lets a tap reach a row while the keyboard is open, where it
    // would otherwise only close the keyboard.
    return (
      <SheetFrame {...screen} testID="PLAY_LIST_ADD_SCREEN" label={videoStrings.addToList}>
        <View style={styles.body}>
          <DefaultText role="heading" kind="heading" style={{ color: text }}>
            {videoStrings.addToList}
          </DefaultText>
          {namePlayList === null ? (
            <PlayListRow
              testID="NEW_PLAY_LIST_BTN"
              isCreate
              text={strings.New_playlist}
              onClick={screenDelegate.startNaming}
            />
          ) : (
            <TextField
              testID="NEW_CREATE_INPUT"
              label={playListStrings.name}
              autoFocus
              maxLength={100}
              value={namePlayList}
              right={
                namePlayList.trim() ? (
                  <Button
                    testID="CREATE_BTN"
                    kind="text"
                    text={strings.Create}
                    onPress={screenDelegate.create}
                  />
                ) : null
              }
              onChangeText={screenDelegate.setName}
              onSubmitEditing={screenDelegate.create}
            />
          )}
          {hasFailed ? (
            <DefaultText role="alert" kind="note" style={{ color: error }}>
              {playListStrings.notSaved}
            </DefaultText>
          ) : null}
          <ScrollView testID="PLAY_LIST" keyboardShouldPersistTaps="handled" style={styles.lists}>
            <PlayListRow
              testID="FAVORITE_LIST"
              image={scenes.television}
              text={strings.VideoMyList}
              {...describePlayList(favorite && playListDelegate.getVideos(favorite.setId))}
              isAdded={screenDelegate.has(favorite?.setId)}
              disabled={screenDelegate.isSaving(favorite?.setId)}
              onClick={screenDelegate.toggleFavorite}
            />
            {playListDelegate.playLists.map(({ setId, setName }) => (
              <PlayListRow
                key={setId}
                testID={`PLAY_LIST_${setId}`}
                text={setName}
                {...describePlayList(playListDelegate.getVideos(setId))}
                isAdded={screenDelegate.has(setId)}
                disabled={screenDelegate.isSaving(setId)}
                onClick={() => screenDelegate.toggle(setId, setName)}
              />
            ))}
          </ScrollView>
          <Button
            testID="DONE_BTN"
            size={ButtonSize.LARGE}
            text={strings.Done}
            // What is still being made would stay without the video.
            disabled={saving.size > 0}
            onPress={screenDelegate.close}
          />
        </View>
      </SheetFrame>
    );
  },
});

/**
 * The lists may shrink but not grow: many of them scroll within the sheet, with heading and last
 * button in view, and a few take no more room than they need.
 */
const styles = StyleSheet.create({
  body: { flexShrink: 1, gap: 8 },
  lists: { flexGrow: 0, flexShrink: 1 },
});
