import { readFileSync } from "node:fs";
import { favorite } from "@/core/tables/favorite";
import { readEntries } from "../content/readEntries";
import { type TranslatedText, toTexts } from "../translation/readTexts";

interface SpokenLine extends TranslatedText {
  /** A woman or a man. */
  speaker: "A" | "B";
  /** From and to, in milliseconds. */
  time: [number, number];
}

interface Clip {
  title: string;
  /** The positions of its first line and of the line behind its last one. */
  lines: [number, number];
}

interface OwnVideo {
  id: string;
  title: TranslatedText;
  description: TranslatedText;
  scene: string;
  difficulty: number;
  /** Ids of favourite topics, the main one first. */
  topics: number[];
  duration: number;
  popularity: number;
  publishedAt: string;
  isFeatured: boolean;
  lines: SpokenLine[];
  clips: Clip[];
  /** It shows these videos one after the other, and has no lines of its own. */
  parts?: string[];
}

/** How long the videos are, and when each line is said: `scripts/createSampleMedia.ts` writes it with the videos. */
export const timesPath = "local-server/media/videos/times.json";
export type Times = Record<string, { duration: number; lines: [number, number][] } | undefined>;

/** What there is to watch, oldest first. */
export const ownVideos: OwnVideo[] = readVideos();

function readVideos(): OwnVideo[] {
  const times: Times = JSON.parse(readFileSync(timesPath, "utf8"));
  const videos = readEntries("local-server/video/dialogues.txt").map(
    ({ get, getList, getText, body }): OwnVideo => {
      const id = get("id");
      const parts = getList("parts");
      const { duration = 0, lines = [] } = times[id] ?? {};
      return {
        id,
        title: getText("title"),
        description: getText("description"),
        scene: get("scene"),
        difficulty: Number(get("level")),
        topics: getList("topics").map((topic) => Number(favorite.find(({ name }) => name === topic)?.id)),
        duration,
        popularity: Number(get("popularity")),
        publishedAt: `${get("published")}T08:00:00.000Z`,
        isFeatured: get("featured") === "yes",
        ...readLines(body, lines),
        ...(parts.length > 0 && { parts }),
      };
    },
  );
  return videos.toSorted((one, other) => one.publishedAt.localeCompare(other.publishedAt));
}

/** A heading "Clip: ..." stands above the first line of each clip. */
function readLines(body: string, times: [number, number][]): Pick<OwnVideo, "lines" | "clips"> {
  const lines: SpokenLine[] = [];
  const clips: Clip[] = [];
  for (const row of body.split("\n").filter(Boolean)) {
    const [, kind = "", text = ""] = /^(\w+): (.*)$/.exec(row) ?? [];
    const clip = clips.at(-1);
    if (kind === "Clip") {
      clips.push({ title: text, lines: [lines.length, lines.length] });
      continue;
    }
    const time = times[lines.length] ?? [0, 0];
    lines.push(
      ...toTexts(text).map((said) => ({ ...said, speaker: kind === "A" ? "A" : "B", time }) as const),
    );
    if (clip) clip.lines[1] = lines.length;
  }
  return { lines, clips };
}
