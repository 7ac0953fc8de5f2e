import { action, type IObservableArray, observable, observableRef } from "mobx";

/** One turn of the match game: as many pairs as `answerArr` has items. */
export class ObservableMatchGameWords<Item> {
  @observableRef accessor answerArr: IObservableArray<Item>;
  @observableRef accessor descArr: IObservableArray<Item>;

  constructor(
    answerArr: IObservableArray<Item> = observable.array<Item>(),
    descArr: IObservableArray<Item> = observable.array<Item>(),
  ) {
    this.answerArr = answerArr;
    this.descArr = descArr;
  }

  @action reset(answerArr: IObservableArray<Item>, descArr: IObservableArray<Item>): void {
    this.answerArr = answerArr;
    this.descArr = descArr;
  }
}
