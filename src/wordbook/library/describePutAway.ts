/*
 * Looks the text up in a table keyed by filter; a filter added to PutAwayFilter needs its own
 * entry, or the lookup yields undefined.
 */
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { PutAwayFilter } from "./findPutAwayWords";
import { libraryStrings } from "./libraryStrings";

export const describePutAway = (filter: PutAwayFilter): string =>
  ({
    [VocabularyStatus.ARCHIVED]: libraryStrings.allArchived,
    [VocabularyStatus.IGNORED]: libraryStrings.allIgnored,
    [VocabularyFilterEnum.ALL]: libraryStrings.allPutAway,
  })[filter];
