import { type IObservableValue, observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";

const createState = () => observable.box<ActivityState>(ActivityState.INACTIVE);

/** How a word hunt is getting on. Its hits are in the word hunt store. */
export class ObservableWordHuntFullState {
  constructor(
    readonly searchState: IObservableValue<ActivityState> = createState(),
    /** Of a further page. */
    readonly searchStateMore: IObservableValue<ActivityState> = createState(),
    readonly isRefreshing: IObservableValue<boolean> = observable.box(false),
  ) {}
}
