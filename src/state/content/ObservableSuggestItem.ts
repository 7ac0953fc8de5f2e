/** One line under a search box: something searched before, or a suggestion of the service. */
export class ObservableSuggestItem {
  constructor(
    readonly type: "history" | undefined,
    readonly text: string,
  ) {}
}
