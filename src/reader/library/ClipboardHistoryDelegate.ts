import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { files } from "@/platform/files";
import type { ClipboardHistoryResolver } from "@/validation/settingRecords";
import { changeSetList, type TextScreen } from "./changeSetList";

/** A text that was copied and read earlier, or the beginning of a long one. */
export type EarlierText = Resolved<ClipboardHistoryResolver>;

type Change = (texts: readonly EarlierText[]) => readonly EarlierText[];

const MOST_TEXTS = 15;
/** The set is read at every start, so it holds no more of a text. The whole of it is in a file. */
const BEGINNING = 1000;

const getBeginning = ({ text }: EarlierText) => (text ?? "").slice(0, BEGINNING);
const isLong = ({ text }: EarlierText) => (text ?? "").length > BEGINNING;
const getFileName = ({ createdDate }: EarlierText) => `${createdDate.getTime()}.txt`;
const isSame = (one: EarlierText, other: EarlierText) =>
  one.createdDate.getTime() === other.createdDate.getTime();

/** The texts that the learner copied and read, newest first. They stay on the device. */
export class ClipboardHistoryDelegate {
  constructor(private readonly screen: TextScreen) {}

  /** Earlier versions kept them whole with the set: these move now. */
  getAllClipboardHistory(): readonly EarlierText[] {
    const texts = this.screen.rootStore.setStore.currentSet?.clipboardHistory ?? [];
    if (texts.some(isLong)) void this.change((all) => all);
    return texts;
  }

  /** The whole text. */
  readonly read = async (entry: EarlierText): Promise<string> => {
    const path = `${this.folder}/${getFileName(entry)}`;
    const isWhole = getBeginning(entry).length < BEGINNING || !(await files.exists(path));
    return isWhole ? (entry.text ?? "") : files.readText(path);
  };

  /** The one with the same words. */
  async find(texts: readonly EarlierText[], text: string): Promise<EarlierText | undefined> {
    for (const entry of texts) {
      if (entry.text === text) return entry;
      const isBeginning = text.length > BEGINNING && text.startsWith(getBeginning(entry));
      if (isBeginning && (await this.read(entry)) === text) return entry;
    }
    return undefined;
  }

  saveAdd(entry: EarlierText): void {
    void this.change((texts) => [entry, ...texts].slice(0, MOST_TEXTS));
  }

  clear(): void {
    void this.change(() => []);
  }

  private get folder(): string {
    const { setStore, userStore } = this.screen.rootStore;
    const names = [userStore.currentUser?.userId, setStore.currentSet?.setId];
    return `documents/earlier-texts/${names.map((name = "") => encodeURIComponent(name)).join("/")}`;
  }

  /** A text is shortened only once all of it is in its file. */
  private async change(change: Change): Promise<void> {
    const { folder, screen } = this;
    const { currentSet } = screen.rootStore.setStore;
    const kept: EarlierText[] = [];
    for (const entry of change(currentSet?.clipboardHistory ?? []).filter(isLong)) {
      await files.write(`${folder}/${getFileName(entry)}`, entry.text ?? "").then(
        () => kept.push(entry),
        (failure) => reportFailure(failure, "earlier texts"),
      );
    }
    const gone: string[] = [];
    const shorten: Change = (texts) => {
      const after = change(texts);
      const left = texts.filter((old) => !after.some((entry) => isSame(entry, old)));
      gone.push(...left.map((entry) => `${folder}/${getFileName(entry)}`));
      return after.map((entry) =>
        kept.some((known) => isSame(known, entry)) ? { ...entry, text: getBeginning(entry) } : entry,
      );
    };
    // The learner may have gone on to another language while the files were written.
    const then = { eventBus: screen.eventBus, rootStore: { setStore: { currentSet } } };
    try {
      await changeSetList(then, SetExtraDataName.SET_CLIP_BOARD_HISTORY, shorten);
    } catch {
      return;
    }
    for (const path of gone) files.delete(path).catch((failure) => reportFailure(failure, "earlier texts"));
  }
}
