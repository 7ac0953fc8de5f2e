/*
 * Holds the state of the page for downloading terms' media and does its work. A download fetches
 * the terms of the ticked sets, gathers the addresses of their pictures and sounds, and loads
 * these a few at a time. Progress and outcome go into the observable model through one method,
 * which the view follows. Stopping sets a flag that is looked at before each file, so files
 * already under way still finish.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { link } from "@/core/media/link";
import { countText } from "@/core/strings/countText";
import { urlSpeak } from "@/core/text/urlSpeak";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { observableRecordOf } from "@/state/observableRecordOf";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { createMediaLoaders } from "../downloads/createMediaLoaders";
import { DownloadDelegate } from "../downloads/DownloadDelegate";
import { offlineStrings } from "../offlineStrings";

const parser = new VocabularyExtraFieldParser();

/** The addresses of the terms' pictures and recordings, each once. */
function findTermMedia(terms: readonly Pick<SavedTerm, "vocabularyText">[]): {
  images: string[];
  audios: string[];
} {
  const fields = terms.map(({ vocabularyText }) => parser.parse(vocabularyText).extraFields);
  // Keeps web addresses and drops whatever else a field yields. The Set keeps the first of equal
  // ones in order: three terms sharing a picture cause one load.
  const collect = (addresses: readonly string[]) => [
    ...new Set(addresses.filter((address) => /^https?:/.test(address))),
  ];
  // A term may have several pictures, and all are taken. For sound, `urlSpeak` gets the first
  // entry of each of the two audio fields, either of which may be missing, and gives one address
  // per term.
  return {
    images: collect(fields.flatMap(({ image }) => image.map(([path]) => link(path)))),
    audios: collect(fields.map(({ audio_f, audio_m }) => urlSpeak(audio_f[0]?.[0], audio_m[0]?.[0]))),
  };
}

/** How far the download of the terms' pictures and sounds is. */
class ObservableDownloadDataTermsSettings extends observableRecordOf<{
  numberDownloaded: number;
  /** 1 before a download starts. */
  total: number;
  percentDownloaded: number;
  isDownloading: boolean;
}>() {}

export class ObservableDownloadDataTermsScreen extends ObservableScreen {
  readonly settings = new ObservableDownloadDataTermsSettings({
    numberDownloaded: 0,
    total: 1,
    percentDownloaded: 0,
    isDownloading: false,
  });
  /**
   * Holds ids, not sets, and is observable, so ticks and the button follow each change.
   */
  readonly selectedSetIds = observable.set<string>();
  /** What became of the last download; empty before the first. */
  @observable accessor outcome = "";
}

/**
 * How many files are loaded side by side.
 */
const AT_ONCE = 4;

/** Brings the pictures and sounds of the learner's terms to the device. */
export class DownloadDataTermsScreenDelegate {
  /**
   * Not observable: the loading loop reads it between files, and nothing is drawn from it.
   */
  private isStopped = false;

  constructor(private readonly screen: OpenScreen<object, ObservableDownloadDataTermsScreen>) {}

  readonly getCurrentSet = (): ObservableSet | undefined => this.screen.rootStore.setStore.currentSet;

  /** The current set first. */
  getSets(): readonly ObservableSet[] {
    const current = this.getCurrentSet();
    const { setStore } = this.screen.rootStore;
    // The current set is left out by identity, so it isn't listed twice.
    const others = [...setStore.existingActiveSetList.values()].filter((set) => set !== current);
    return current ? [current, ...others] : others;
  }

  readonly selectItem = (setId: string): void =>
    runInAction(() => {
      const { observableScreen } = this.screen;
      const { selectedSetIds } = observableScreen;
      // `delete` answers whether the id was there. If it wasn't, the id is added, which makes this
      // a toggle.
      if (!selectedSetIds.delete(setId)) selectedSetIds.add(setId);
      // The old outcome spoke of another selection.
      observableScreen.outcome = "";
    });

  readonly download = async (): Promise<void> => {
    const { dialogDelegate, eventBus, observableScreen, rootStore } = this.screen;
    // There is no `await` between this check and the `show` below that sets `isDownloading`, so
    // two quick presses can't start two runs. A stopped run also holds the place until its last
    // files end, so resetting the flag can't revive it.
    if (observableScreen.settings.isDownloading) return;
    this.isStopped = false;
    this.show({ numberDownloaded: 0, total: 1, percentDownloaded: 0, isDownloading: true }, "");
    try {
      // The lists are fetched together, and if one fails the whole download ends in the `catch`
      // before any file is loaded.
      const lists = await Promise.all(
        [...observableScreen.selectedSetIds].map((setId) =>
          eventBus.request(ActionType.VOCABULARY__ALL_FETCH, { setId }),
        ),
      );
      const { images, audios } = findTermMedia(lists.flatMap(({ vocabularyList }) => vocabularyList));
      const loaders = createMediaLoaders(new DownloadDelegate(eventBus, rootStore.downloadStore));
      // Functions, not promises: building the list starts nothing, and `loadAll` decides when each
      // file is asked for. Pictures come before sounds.
      const works = [
        ...images.map((address) => () => loaders.loadPicture(address)),
        ...audios.map((address) => () => loaders.loadSound(address)),
      ];
      const failed = await this.loadAll(works);
      // After a stop the outcome stays empty, as a count of failures would describe an unfinished
      // run.
      if (this.isStopped) this.show({ isDownloading: false }, "");
      else this.show({ isDownloading: false }, describe(works.length, failed));
    } catch (caught) {
      // Frees the button before the dialog appears. A file whose load is rejected doesn't lead
      // here, because `loadAll` counts it.
      this.show({ isDownloading: false }, "");
      dialogDelegate.showFailedDialog(toFailure(caught));
    }
  };

  /** What was downloaded stays. */
  readonly stop = (): void => {
    this.isStopped = true;
  };

  /** Answers how many could not be had. */
  private async loadAll(works: readonly (() => Promise<unknown>)[]): Promise<number> {
    const total = works.length;
    let [done, failed] = [0, 0];
    // One iterator shared by all workers. Each takes the next file that no other has taken, so a
    // slow file holds up one worker and no file is loaded twice.
    const waiting = works.values();
    const work = async () => {
      for (const load of waiting) {
        // Checked before each load. At a stop, up to four files may be under way; they finish and
        // are still counted.
        if (this.isStopped) return;
        // Catching here keeps one bad file from rejecting `Promise.all` and ending the run.
        await load().catch(() => {
          failed += 1;
        });
        done += 1;
        // With 8 files, 3 tried and 1 failed, this shows 2 downloaded and 37 percent. Rounding
        // down keeps 100 for the moment when all were tried. An empty list doesn't reach the
        // division.
        this.show({
          numberDownloaded: done - failed,
          total,
          percentDownloaded: Math.floor((done / total) * 100),
        });
      }
    };
    await Promise.all(Array.from({ length: AT_ONCE }, work));
    return failed;
  }

  /**
   * Changes the named settings and leaves the others. Without `outcome` the old text stays, while
   * an empty one clears it. A single action lets observers see both changes at once.
   */
  private show(change: Partial<ObservableDownloadDataTermsScreen["settings"]>, outcome?: string): void {
    runInAction(() => {
      const { observableScreen } = this.screen;
      Object.assign(observableScreen.settings, change);
      if (outcome !== undefined) observableScreen.outcome = outcome;
    });
  }
}

/**
 * No addresses at all is told apart from success. With 2 failures among 10 files the text speaks
 * of the 2; otherwise all is reported as done.
 */
function describe(total: number, failed: number): string {
  if (total === 0) return offlineStrings.termsNone;
  return failed > 0
    ? countText(failed, offlineStrings.termFailed, offlineStrings.termsFailed)
    : offlineStrings.termsDone;
}
