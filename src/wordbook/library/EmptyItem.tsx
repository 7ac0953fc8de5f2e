/*
 * Draws the card that stands in for an empty shelf. The type of the shelf selects a picture, a
 * message and the label of a button from one table, and the caller supplies what the button does.
 * The card keeps no state of its own.
 */
import { StyleSheet, View } from "react-native";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/**
 * Holds keys rather than texts: they are looked up when the card is drawn, so the table itself
 * doesn't depend on the language.
 */
interface Look {
  picture: PictureSource;
  message: keyof typeof strings;
  action: keyof typeof strings;
}

/**
 * As a `Record` over the enum, the table must have an entry for each type, or it doesn't compile.
 * Some pictures serve twice: articles use that of the clip board, and audio books that of
 * recordings.
 */
const looks: Record<LibraryItemType, Look> = {
  [LibraryItemType.WORD_BANK]: {
    picture: Images.WORD_BANK,
    message: "wordBankLibraryNotFound",
    action: "Create_Wordbook",
  },
  [LibraryItemType.CLIP_BANK]: {
    picture: Images.CLIP_BANK,
    message: "clipBankLibraryNotFound",
    action: "clipBankLibraryCTA",
  },
  [LibraryItemType.PLAY_LIST]: {
    picture: Images.PLAY_LIST,
    message: "playListLibraryNotFound",
    action: "playListLibraryCTA",
  },
  [LibraryItemType.CLIP_BOARD]: {
    picture: Images.CLIP_BOARD,
    message: "clipBoardLibraryNotFound",
    action: "clipBoardListLibraryCTA",
  },
  [LibraryItemType.RECORDING]: {
    picture: Images.RECORDING,
    message: "recordingLibraryNotFound",
    action: "recordingListLibraryCTA",
  },
  [LibraryItemType.ARTICLE]: {
    picture: Images.CLIP_BOARD,
    message: "articleLibraryNotFound",
    action: "articleListLibraryCTA",
  },
  [LibraryItemType.AUDIO_BOOK]: {
    picture: Images.RECORDING,
    message: "recordingNotFound",
    action: "recordingNotFoundCta",
  },
  [LibraryItemType.DOCUMENT]: {
    picture: Images.DOCUMENT,
    message: "documentNotFound",
    action: "documentNotFoundCta",
  },
};

interface Props {
  type: LibraryItemType;
  /** Without it, the shelf only says what will stand there. */
  clickCta?(): void;
}

/** An empty shelf: what it is for, and the way to the first thing on it. */
export function EmptyItem({ type, clickCta }: Props) {
  const { secondaryText } = usePalette();
  // A value outside the enum, which the compiler can't rule out in stored data, would find no
  // entry and make this line throw.
  const { picture, message, action } = looks[type];
  return (
    <Card style={styles.card}>
      <Picture source={picture} width={96} height={68} fit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="translation" style={{ color: secondaryText }}>
          {strings[message]}
        </DefaultText>
        {clickCta ? <Button kind="tinted" text={strings[action]} onPress={clickCta} /> : null}
      </View>
    </Card>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture, 96 wide, and the gap of 12 leave over, so
 * long messages wrap inside the card. `flex-start` keeps the button as narrow as its label.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { borderRadius: 8 },
  texts: { flex: 1, alignItems: "flex-start", gap: 8 },
});
