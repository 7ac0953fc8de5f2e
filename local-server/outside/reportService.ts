/*
 * Keeps the analytics events and crash reports that anyone may post, and gives them back to
 * callers on this machine. Both POST routes write through `keep` and both GET routes through
 * `read`, so the single `report` table is their only shared state, and its `kind` column tells the
 * three sorts of record apart.
 */
import { z } from "zod";
import { anyText, integer, list, oneOf, record, text } from "@/core/validator/rules";
import { route } from "../http/Route";
import type { ServerContext } from "../ServerContext";
import type { Service } from "../Service";

type Kind = "analytics" | "crash" | "sessions";

/**
 * A loose object lets fields beyond these four pass, so `keep` stores them with the entry.
 */
const analyticsRecord = z.looseObject({
  type: oneOf(["track", "identify", "screen"]),
  messageId: text,
  timestamp: text,
  anonymousId: text,
});

const crashReport = record({
  id: text,
  message: anyText,
  stack: anyText,
  place: anyText,
  time: text,
  system: anyText,
  version: text,
  build: text.optional(),
  count: integer,
});

/** A record whose answer was lost comes again under the same id, and is kept once. */
function keep({ database }: ServerContext, kind: Kind, id: string | null, content: object): void {
  // `sentId` is unique over the whole table, not within one kind. On a repeated id the first
  // content stays and the new one is dropped without an error.
  database.run(
    "INSERT OR IGNORE INTO report (kind, sentId, content) VALUES (?, ?, ?)",
    kind,
    id,
    JSON.stringify(content),
  );
}

/**
 * `id` is SQLite's row number and no row is deleted here, so ordering by it gives the order of
 * arrival.
 */
const read = ({ database }: ServerContext, kind: Kind): unknown[] =>
  database
    .all<{ content: string }>("SELECT content FROM report WHERE kind = ? ORDER BY id", kind)
    .map(({ content }) => JSON.parse(content));

/** Takes analytics and crash reports, and shows what has arrived, the oldest first. */
export const reportService: Service = {
  tables: `
    CREATE TABLE IF NOT EXISTS report (
      id INTEGER PRIMARY KEY,
      kind TEXT NOT NULL,
      sentId TEXT UNIQUE,
      content TEXT NOT NULL
    );
  `,
  routes: {
    "POST /outside/analytics": route({
      access: "anyone",
      body: record({ writeKey: text, batch: list(analyticsRecord) }),
      handle: ({ context, body }) => {
        // A batch with the ids m1, m2, m1 leaves two rows.
        for (const entry of body.batch) keep(context, "analytics", entry.messageId, entry);
        return {};
      },
    }),

    "GET /outside/analytics": route({
      access: "thisMachine",
      handle: ({ context }) => read(context, "analytics"),
    }),

    "POST /outside/crashes": route({
      access: "anyone",
      body: record({ version: text, sessions: integer, reports: list(crashReport) }),
      handle: ({ context, body: { version, sessions, reports } }) => {
        // A null `sentId` never counts as a duplicate in SQLite, so posts with 3 and then 2
        // sessions leave two rows to add up. A count of zero leaves none.
        if (sessions > 0) keep(context, "sessions", null, { version, count: sessions });
        for (const report of reports) keep(context, "crash", report.id, report);
        return {};
      },
    }),

    "GET /outside/crashes": route({
      access: "thisMachine",
      handle: ({ context }) => ({ reports: read(context, "crash"), sessions: read(context, "sessions") }),
    }),
  },
};
