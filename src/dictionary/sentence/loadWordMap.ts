import { reportFailure } from "@/core/utils/reportFailure";
import { packedFiles } from "@/platform/packed-files";
import { WordMap } from "./WordMap";

let loading: Promise<WordMap | undefined> | undefined;

/** Nothing where it can't be read: a look-up can do without. */
export function loadWordMap(): Promise<WordMap | undefined> {
  loading ??= packedFiles.readText("wordMap.csv").then(
    (table) => new WordMap(table),
    (failure) => {
      loading = undefined;
      reportFailure(failure, "Word map");
      return undefined;
    },
  );
  return loading;
}
