/*
 * Runs a look-up in two steps over the event bus and writes its progress into two observable
 * states. `fetchMoreInfo` clears both, asks for the document, then takes the family that came with
 * it or requests one by key. Both requests go through `follow`, which uses a shared counter to
 * ignore answers to earlier look-ups.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type {
  ObservableDictionaryState,
  ObservableFamilyState,
  ObservableLookupState,
} from "./ObservableLookupState";

/** Looks a word up in the dictionaries, and then its family. Only the last word asked for is shown. */
export class DocumentDelegate {
  /**
   * Raised by each `clear`, and so by each new look-up.
   */
  private lookUps = 0;

  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">,
    private readonly model: {
      readonly dictionaryState: ObservableDictionaryState;
      readonly familyState: ObservableFamilyState;
    },
  ) {}

  /** The dictionary answers without the network. */
  get isOnDevice(): boolean {
    return this.screen.rootStore.downloadStore.downloadState.isDownloaded;
  }

  readonly fetchMoreInfo = async (text: string): Promise<void> => {
    this.clear();
    const { eventBus } = this.screen;
    const { dictionaryState, familyState } = this.model;
    const document = await this.follow(dictionaryState, async () => {
      const request = { text, isDownloaded: this.isOnDevice };
      return (await eventBus.request(ActionType.DICTIONARY__GET_DOCUMENT, request)).document;
    });
    // `document` is null if nothing was found, the request failed or another word was asked for;
    // then neither branch runs.
    const { families, wfamily: key } = document ?? {};
    if (families)
      runInAction(() => {
        familyState.found = families;
      });
    else if (key)
      await this.follow(
        familyState,
        async () => (await eventBus.request(ActionType.DICTIONARY__GET_FAMILY, { key })).family,
      );
  };

  readonly clear = (): void => {
    this.lookUps++;
    this.model.dictionaryState.reset();
    this.model.familyState.reset();
  };

  /** Shows how far the look-up is and what it finds. Nothing once another word was asked for. */
  private async follow<Found>(
    state: ObservableLookupState<Found>,
    find: () => Promise<Found | null>,
  ): Promise<Found | null> {
    // Keeps the count at the start. If "saw" begins at 1 and "see" raises it to 2, the answer for
    // "saw" no longer matches: nothing is written and the caller gets null.
    const { lookUps } = this;
    const update = (changes: Partial<ObservableLookupState<Found>>): boolean => {
      const isCurrent = lookUps === this.lookUps;
      if (isCurrent) runInAction(() => Object.assign(state, changes));
      return isCurrent;
    };
    update({ translateState: ActivityState.ACTIVE });
    try {
      const found = await find();
      return update({ translateState: ActivityState.INACTIVE, found }) ? found : null;
    } catch (caught) {
      // A failure ends up in the state, not with the caller, who sees null just as when nothing
      // was found.
      const { errorCode: translateError } = toFailure(caught);
      update({ translateState: ActivityState.ERROR, translateError });
      return null;
    }
  }
}
