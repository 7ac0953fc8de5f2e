import { runInAction } from "mobx";
import { KeyValueStorage } from "../storage/KeyValueStorage";
import { reportFailure } from "../utils/reportFailure";

interface Owner<Content> {
  /** Joins what was stored with what the store has been given in the meantime. */
  take(stored: Content | undefined): void;
  give(): Content;
}

/**
 * The part of a store that outlives the run. It is written only once the stored content is known: what could
 * not be read must not be replaced.
 */
export class StoredContent<Content> {
  private isKnown = false;
  private isUnsaved = false;
  private loading: Promise<void> | undefined;
  private turn = 0;

  constructor(
    private readonly key: string,
    private readonly owner: Owner<Content>,
    private readonly storage: Pick<
      typeof KeyValueStorage,
      "getObject" | "saveObj" | "delete"
    > = KeyValueStorage,
  ) {}

  load(): Promise<void> {
    if (this.isKnown) return Promise.resolve();
    this.loading ??= this.read(this.turn);
    return this.loading;
  }

  /** Before a good load, and after a failed one, this reads first. */
  save(): void {
    if (this.isKnown) {
      this.storage.saveObj(this.key, this.owner.give());
    } else {
      this.isUnsaved = true;
      this.load();
    }
  }

  /** For a store that is emptied while its entry stays. */
  forget(): void {
    this.turn += 1;
    this.isKnown = false;
    this.isUnsaved = false;
    this.loading = undefined;
  }

  delete(): void {
    this.forget();
    this.isKnown = true;
    this.storage.delete(this.key);
  }

  private async read(turn: number): Promise<void> {
    try {
      const stored = await this.storage.getObject<Content>(this.key);
      if (turn !== this.turn) return;
      runInAction(() => this.owner.take(stored));
      this.isKnown = true;
      if (this.isUnsaved) this.save();
    } catch (failure) {
      reportFailure(failure, `storage of ${this.key}`);
    } finally {
      if (turn === this.turn) this.loading = undefined;
    }
  }
}
