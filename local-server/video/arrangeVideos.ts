/*
 * Gathers what the shared `arrange` needs to know about a learner and about each item. The
 * caller's `describe` turns an item into facts, so single videos and whole collections go the same
 * way. Level and favourite topics come from the account's settings, and what is finished from one
 * query on the synced records.
 */
import { SetType } from "@/core/enums/SetType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { Account } from "../account/Accounts";
import { arrange } from "../interests/arrange";
import { readSettings } from "../interests/readSettings";
import type { Database } from "../storage/Database";

interface Facts {
  difficulty: number;
  /** Ids. */
  topics: readonly (number | string)[];
  /**
   * An item is done once all of these are finished. An empty list counts as done too, since
   * `every` holds for nothing.
   */
  videoIds: readonly string[];
}

/** Puts videos, or collections of them, in the order that suits the learner. Nobody in particular gets them as they are. */
export function arrangeVideos<Item>(
  items: Item[],
  learner: { account: Account | undefined; database: Database },
  describe: (item: Item) => Facts,
): Item[] {
  // Without an account, the very array that was passed in comes back, not a copy.
  const { account, database } = learner;
  if (!account) return items;
  const settings = readSettings(account);
  const interests = {
    level: settings[UserExtraDataName.USER_LEVEL],
    topics: settings[UserExtraDataName.USER_FAVORITE_TOPIC],
  };
  // Read once for the whole list, so that each item costs only lookups in a set.
  const finished = findFinished(database, account);
  return arrange(items, interests, (item) => {
    const { difficulty, topics, videoIds } = describe(item);
    return {
      level: difficulty,
      topics: topics.map(String),
      isDone: videoIds.every((id) => finished.has(id)),
    };
  });
}

/** Devices keep what was watched as the terms of a list. */
function findFinished(database: Database, { id }: Account): ReadonlySet<string> {
  // Terms and lists share one table and differ by kind. The join compares the account as well, so
  // a list of somebody else with the same id does not count.
  const terms = database.all<{ text: string }>(
    `SELECT term.document ->> 'vocabularyText' AS text FROM syncedRecord AS term
    JOIN syncedRecord AS list ON list.accountId = term.accountId AND list.kind = 'set' AND list.id = term.setId
    WHERE term.accountId = ? AND term.kind = 'vocabulary' AND term.document ->> 'vocabularyStatus' = ?
      AND list.document ->> 'setType' = ?`,
    id,
    VocabularyStatus.ACTIVE,
    SetType.WATCHED_LIST,
  );
  const facts = terms.map(({ text }) => readVideoFacts(text));
  // A video of length 40 that was left at 12 is unfinished; one that was left at 40 is finished.
  return new Set(
    facts.filter(({ startTime, duration }) => startTime >= duration).map(({ videoId }) => videoId),
  );
}
