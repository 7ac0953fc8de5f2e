import { action, observable, observableRef } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { reportFailure } from "@/core/utils/reportFailure";

/** A list that is loaded whole. When that fails, what was loaded before stays. */
export class LoadedList<Item> {
  /** Null until they are loaded. */
  @observableRef accessor items: readonly Item[] | null = null;
  @observable accessor state = ActivityState.INACTIVE;
  private turn = 0;

  /** @param name for the log */
  constructor(
    private readonly name: string,
    private readonly getItems: () => Promise<readonly Item[]>,
  ) {}

  readonly load = action((): void => {
    const turn = ++this.turn;
    this.state = ActivityState.ACTIVE;
    this.getItems().then(
      (items) => this.end(turn, ActivityState.INACTIVE, items),
      (caught) => {
        const { errorCode } = toFailure(caught);
        // Being offline is no fault.
        if (errorCode !== ErrorCode.GENERAL__NETWORK_ERROR) reportFailure(caught, this.name);
        this.end(turn, ActivityState.ERROR, this.items);
      },
    );
  });

  readonly remove = action((isGone: (item: Item) => boolean): void => {
    this.items = this.items?.filter((item) => !isGone(item)) ?? null;
  });

  private readonly end = action((turn: number, state: ActivityState, items: readonly Item[] | null): void => {
    if (turn !== this.turn) return;
    this.state = state;
    this.items = items;
  });
}
