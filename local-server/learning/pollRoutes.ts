/*
 * Takes a vote on a poll and answers with the tally of its options. The poll needs no setup: the
 * first request that names its key creates it, and votes are counted after the caller's own is
 * stored, so the reply includes it.
 */
import { integer, record, text } from "@/core/validator/rules";
import { type Routes, route } from "../http/Route";

/**
 * The primary key of pollVote pairs poll and account, which limits an account to one vote per
 * poll.
 */
export const pollTables = `
  CREATE TABLE IF NOT EXISTS poll (id INTEGER PRIMARY KEY, key TEXT NOT NULL UNIQUE);
  CREATE TABLE IF NOT EXISTS pollVote (
    pollId INTEGER NOT NULL REFERENCES poll (id),
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    option INTEGER NOT NULL,
    PRIMARY KEY (pollId, accountId)
  ) WITHOUT ROWID;
`;

/**
 * Both the votes accepted and the counts returned come from this list.
 */
const options = [1, 2, 3, 4, 5, 6];

export const pollRoutes: Routes = {
  "POST /learning/poll/count": route({
    access: "optional",
    body: record({ key: text, option: integer }),
    handle: ({ context: { database }, account, body: { key, option } }) => {
      // The key is UNIQUE, so this does nothing for a known poll, and the SELECT below finds the
      // row either way.
      database.run("INSERT OR IGNORE INTO poll (key) VALUES (?)", key);
      const { id } = database.get<{ id: number }>("SELECT id FROM poll WHERE key = ?", key) ?? { id: 0 };
      // Without an account somebody could vote again and again, so they only see the others' votes.
      if (account && options.includes(option)) {
        // A second vote by the same account is ignored; its first choice stands.
        database.run(
          "INSERT OR IGNORE INTO pollVote (pollId, accountId, option) VALUES (?, ?, ?)",
          id,
          account.id,
          option,
        );
      }
      const votes = database.all<{ option: number; count: number }>(
        "SELECT option, count(*) AS count FROM pollVote WHERE pollId = ? GROUP BY option",
        id,
      );
      // GROUP BY gives no row for an option without votes, hence the 0.
      const countOf = (option: number) => votes.find((vote) => vote.option === option)?.count ?? 0;
      // Three votes for option 2 alone give no1: 0, no2: 3 and 0 up to no6.
      const counts = Object.fromEntries(options.map((option) => [`no${option}`, countOf(option)]));
      return { id, ...counts, keu: key };
    },
  }),
};
