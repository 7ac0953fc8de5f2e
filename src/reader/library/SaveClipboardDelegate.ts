import { observable, runInAction } from "mobx";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { reportRejected, resolveRows } from "@/core/validator/resolveRows";
import { files } from "@/platform/files";
import { SavedClipboardResolver } from "@/validation/settingRecords";
import { changeSetList, type TextScreen } from "./changeSetList";

/** A text in the learner's personal library. */
export type SavedText = Resolved<SavedClipboardResolver>;

/** Grows with every change of the saved texts, on whichever screen it was made. */
export const savedTextChanges = observable.box(0);

const TITLE = 20;
const LABEL = ".json";

/** What all screens do to the texts happens one after the other. */
const inTurn = createTurns();
/** Android can't read an entry beyond 2 MB. It is reported once. */
const unreadable = new Set<string>();

/**
 * The learner's own texts, whichever language they learn. They stay on the device: each has a file with its words,
 * and a small one with its name and picture, so that none can take another with it.
 */
export class SaveClipboardDelegate {
  constructor(private readonly screen: TextScreen) {}

  /** Newest first, without their words. */
  getAllSavedClipboard(): Promise<readonly SavedText[]> {
    const { folder } = this;
    return inTurn(async () => {
      await this.moveOldTexts();
      const names = (await files.list(folder)).filter((name) => name.endsWith(LABEL));
      const texts = await Promise.all(names.map((name) => this.readLabel(`${folder}/${name}`)));
      return texts.flat().sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime());
    });
  }

  /** With its words; nothing once it was deleted. */
  read(textId: string): Promise<SavedText | undefined> {
    const path = this.getPath(textId);
    return inTurn(async () => {
      if (!(await files.exists(path + LABEL))) await this.moveOldTexts();
      if (!(await files.exists(path + LABEL))) return undefined;
      const [label] = await this.readLabel(path + LABEL);
      return label && { ...label, text: await files.readText(path) };
    });
  }

  /** One that is there already gets a new name, and new words if any are given. */
  saveAdd(saved: SavedText): Promise<void> {
    return this.change(() => this.write(saved));
  }

  deleteSavedClipboard(textId: string): Promise<void> {
    const path = this.getPath(textId);
    return this.change(async () => {
      await files.delete(path + LABEL);
      await files.delete(path);
    });
  }

  private get folder(): string {
    return `documents/texts/${encodeURIComponent(this.screen.rootStore.userStore.currentUser?.userId ?? "")}`;
  }

  private getPath(textId: string): string {
    return `${this.folder}/${encodeURIComponent(textId)}`;
  }

  private async change(work: () => Promise<void>): Promise<void> {
    await inTurn(work);
    runInAction(() => savedTextChanges.set(savedTextChanges.get() + 1));
  }

  private async write({ text, ...label }: SavedText): Promise<void> {
    const path = this.getPath(label.id);
    if (typeof text === "string") await files.write(path, text);
    const title = label.title || text?.trim().slice(0, TITLE);
    await files.write(path + LABEL, JSON.stringify({ ...label, title }));
  }

  private async readLabel(path: string): Promise<SavedText[]> {
    try {
      return [new SavedClipboardResolver().resolve(JSON.parse(await files.readText(path)), true)];
    } catch (failure) {
      reportFailure(failure, "saved texts");
      return [];
    }
  }

  /** Earlier versions kept all of them in one entry, and the first ones with the set. */
  private async moveOldTexts(): Promise<void> {
    const key = `${this.screen.rootStore.userStore.currentUser?.userId}_saved_clip_board`;
    const withSet = this.screen.rootStore.setStore.currentSet?.savedClipboard ?? [];
    const stored = unreadable.has(key) ? [] : await this.readOldTexts(key);
    const left = await this.moveTexts(stored);
    if (left.length > 0) await KeyValueStorage.saveObj(key, left);
    else if (stored.length > 0) await KeyValueStorage.delete(key);
    const leftWithSet = await this.moveTexts(withSet);
    if (leftWithSet.length < withSet.length)
      void changeSetList(this.screen, SetExtraDataName.SET_SAVED_CLIPBOARD, () => leftWithSet);
  }

  private async readOldTexts(key: string): Promise<SavedText[]> {
    try {
      const stored = (await KeyValueStorage.getObject(key)) ?? [];
      const { rows, rejected } = resolveRows(stored, new SavedClipboardResolver(), true);
      reportRejected(rejected, "saved texts");
      return rows;
    } catch (failure) {
      unreadable.add(key);
      reportFailure(failure, "saved texts");
      return [];
    }
  }

  /** Answers those for which the device has no room yet. The others must not come back once they are deleted. */
  private async moveTexts(texts: readonly SavedText[]): Promise<SavedText[]> {
    const left: SavedText[] = [];
    for (const saved of texts) {
      try {
        if (!(await files.exists(this.getPath(saved.id) + LABEL)))
          await this.write({ ...saved, text: saved.text ?? "" });
      } catch (failure) {
        reportFailure(failure, "saved texts");
        left.push(saved);
      }
    }
    return left;
  }
}
