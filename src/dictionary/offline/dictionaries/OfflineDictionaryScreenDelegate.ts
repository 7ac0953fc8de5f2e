/*
 * Fills the screen's model with the dictionaries on offer and carries out removals. The raw list
 * from the remote settings becomes records with complete addresses, and one MobX action puts them
 * in the model, so observers see the list change as a whole. A removal first asks the user, then
 * goes to the download delegate built here from the screen's event bus and store.
 */
import { observableRef, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import type { RemoteSettings } from "@/core/config/remoteSettingsTable";
import { recordOf } from "@/state/recordOf";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { DownloadDelegate } from "../downloads/DownloadDelegate";
import { offlineStrings } from "../offlineStrings";

/** A translation dictionary that can be downloaded. */
class ObservableTransDictState extends recordOf<{
  _id: string;
  name: string;
  /** Where it is downloaded from. */
  uri: string;
  nativeName: string;
}>() {}

export class ObservableOfflineDictionaryScreen extends ObservableScreen {
  /** The translation dictionaries on offer. */
  @observableRef accessor listTransDict: readonly ObservableTransDictState[] = [];
}

/** Offers dictionaries for use without a connection. */
export class OfflineDictionaryScreenDelegate {
  readonly downloads: DownloadDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableOfflineDictionaryScreen>) {
    this.downloads = new DownloadDelegate(screen.eventBus, screen.rootStore.downloadStore);
  }

  readonly loadListTransDic = (): void =>
    runInAction(() => {
      this.screen.observableScreen.listTransDict = this.convertDateFromSeverDic(get("list_trans_dic"));
    });

  /** A list that cannot be read leaves the general dictionary on offer. */
  readonly convertDateFromSeverDic = (
    value: Partial<RemoteSettings["list_trans_dic"]> | null | undefined,
  ): readonly ObservableTransDictState[] => {
    // The defaults stand in for undefined only. A null `dics`, or a null entry in it, throws and
    // lands in the catch, which drops the whole list and not just that entry.
    try {
      const { dics = [], storeUrl = "" } = value ?? {};
      return dics.map(
        ({ _id, name, uri, nativeName }) =>
          new ObservableTransDictState({ _id, name, uri: storeUrl + uri, nativeName }),
      );
    } catch {
      return [];
    }
  };

  /**
   * An arrow function in a field, since rows call it detached from the delegate. Nothing is
   * deleted until the user confirms.
   */
  readonly deleteById = (id: string): void =>
    this.screen.dialogDelegate.confirm({
      title: offlineStrings.removeTitle,
      message: offlineStrings.removeText,
      answer: offlineStrings.removeBtn,
      isDestructive: true,
      onConfirm: () => this.remove(id),
    });

  /**
   * Nobody awaits the deletion, so a failure is caught here and shown in a dialog.
   */
  private remove(id: string): void {
    this.downloads
      .deleteById(id, true)
      .catch((error) => this.screen.dialogDelegate.showFailedDialog({ error }));
  }
}
