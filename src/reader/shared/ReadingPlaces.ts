import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";

type Entry = [id: string, place: number];

const MOST = 300;
const inTurn = createTurns();

/** Where the learner stopped in each text, document and article: on this device, and for those that were read last. */
export class ReadingPlaces {
  constructor(private readonly userStore: Pick<ObservableUserStore, "currentUser">) {}

  /** 0 for what was not read yet. Never fails. */
  async get(id: string): Promise<number> {
    const { key } = this;
    try {
      return (await inTurn(() => this.read(key))).findLast(([known]) => known === id)?.[1] ?? 0;
    } catch (failure) {
      reportFailure(failure, "reading places");
      return 0;
    }
  }

  set(id: string, place: number): void {
    const { key } = this;
    const change = async () => {
      const others = (await this.read(key)).filter(([known]) => known !== id);
      await KeyValueStorage.saveObj(key, [...others, [id, place]].slice(-MOST));
    };
    inTurn(change).catch((failure) => reportFailure(failure, "reading places"));
  }

  private get key(): string {
    return `reading_places_${this.userStore.currentUser?.userId}`;
  }

  private async read(key: string): Promise<Entry[]> {
    const stored = await KeyValueStorage.getObject<Entry[]>(key);
    return Array.isArray(stored) ? stored : [];
  }
}
