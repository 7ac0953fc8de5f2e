/** Finds the words in what is written without spaces, such as Chinese, Japanese or Thai. */
export interface WordCutter {
  /** The words of a run of letters; undefined when the device doesn't know them, or not yet. */
  cut(run: string): readonly string[] | undefined;
  /** Only where `cut` has to be told first. Ends once it knows these runs, and always soon; undefined when it does. */
  learn?(runs: Iterable<string>): Promise<void> | undefined;
}
