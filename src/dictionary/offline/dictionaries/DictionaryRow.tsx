/*
 * Draws one dictionary as a row: its names and any download progress on the left, the download
 * buttons on the right. The id ties it together, since it finds the download entry, names the test
 * elements and tells the delegate what to delete. Starting a download is left to the parent, which
 * knows the address.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { DownloadButtons } from "../downloads/DownloadButtons";
import { DownloadProgress } from "../downloads/DownloadProgress";
import type { OfflineDictionaryScreenDelegate } from "./OfflineDictionaryScreenDelegate";

interface Props {
  id: string;
  name: string;
  /**
   * Shown only when it differs from `name`, so the same word doesn't stand there twice.
   */
  nativeName?: string;
  screenDelegate: OfflineDictionaryScreenDelegate;
  /**
   * Runs for a fresh start and for a resume alike.
   */
  onDownload(): void;
}

export const DictionaryRow = observer(function DictionaryRow(props: Props) {
  const { id, name, nativeName, screenDelegate, onDownload } = props;
  // Taking `deleteById` off the delegate works because it is an arrow function in a field; an
  // ordinary method would lose its `this`.
  const { downloads, deleteById } = screenDelegate;
  const { text, note, hairline } = usePalette();
  const entry = downloads.getDownloadInfoById(id);
  return (
    <View testID={`DICTIONARY_${id}`} style={[styles.row, { borderTopColor: hairline }]}>
      <View style={styles.texts}>
        <DefaultText kind="name" style={{ color: text }}>
          {name}
        </DefaultText>
        {nativeName && nativeName !== name ? (
          <DefaultText kind="note" style={{ color: note }}>
            {nativeName}
          </DefaultText>
        ) : null}
        {entry ? <DownloadProgress entry={entry} /> : null}
      </View>
      <DownloadButtons
        testID={id}
        name={name}
        entry={entry}
        onDownload={onDownload}
        onResume={onDownload}
        onDelete={() => deleteById(id)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 10,
    paddingLeft: 16,
    paddingRight: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: 2 },
});
