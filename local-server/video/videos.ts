import { levels } from "@/core/tables/levels";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import { dialogues } from "./dialogues";

export type SubtitleLanguage = "en" | "vi" | "zh";

interface Clip {
  title: string;
  /** The positions of its first line and of the line behind its last one. */
  lines: [number, number?];
}

interface OwnVideo {
  id: string;
  title: string;
  description: string;
  scene: string;
  difficulty: number;
  /** Ids of favourite topics, the main one first. */
  topics: number[];
  duration: number;
  popularity: number;
  publishedAt: string;
  isFeatured?: boolean;
  clips: Clip[];
}

const ownVideos: OwnVideo[] = [
  {
    id: "breakfast-at-the-cafe",
    title: "Breakfast at the corner café",
    description: "Ben has an hour before work, and the apple cake is still warm.",
    scene: "cafe",
    difficulty: 1,
    topics: [17, 7],
    duration: 38,
    popularity: 0.9,
    publishedAt: "2025-01-06T08:00:00.000Z",
    isFeatured: true,
    clips: [
      { title: "Ordering coffee and cake", lines: [0, 4] },
      { title: "For here or to go?", lines: [4] },
    ],
  },
  {
    id: "last-train-to-the-coast",
    title: "The last train to the coast",
    description: "She missed her connection, and there is one train left tonight.",
    scene: "train",
    difficulty: 2,
    topics: [5, 7],
    duration: 42,
    popularity: 0.7,
    publishedAt: "2025-01-20T08:00:00.000Z",
    clips: [
      { title: "Is this the train to the coast?", lines: [0, 4] },
      { title: "A ticket and a good seat", lines: [4] },
    ],
  },
  {
    id: "why-whales-sing",
    title: "Why whales sing",
    description: "A low sound in the deep: who is singing, and who can hear it?",
    scene: "whale",
    difficulty: 3,
    topics: [11, 13],
    duration: 42,
    popularity: 0.8,
    publishedAt: "2025-02-10T08:00:00.000Z",
    isFeatured: true,
    clips: [
      { title: "A song for hours", lines: [0, 5] },
      { title: "How far a song travels", lines: [5] },
    ],
  },
  {
    id: "a-good-question",
    title: "A good question in a job interview",
    description: "A web designer talks about his work, his weak side, and then asks something back.",
    scene: "job",
    difficulty: 4,
    topics: [1, 21],
    duration: 51,
    popularity: 0.6,
    publishedAt: "2025-03-03T08:00:00.000Z",
    clips: [
      { title: "Tell me about yourself", lines: [0, 6] },
      { title: "Do you have any questions?", lines: [6] },
    ],
  },
];

export interface CatalogueVideo extends VideoRecord {
  title: string;
  description: string;
  difficulty: number;
  topics: number[];
  duration: number;
  dateFirstPublished: string;
  isFeatured: boolean;
  image: string;
  video: { file: string; host: boolean; yt: string };
}

export const describeDifficulty = (difficulty: number): string =>
  levels.find(({ id }) => id === difficulty)?.name ?? "";

export function getDialogLines(videoId: string, language: string): DialogLine[] {
  return (dialogues[videoId] ?? []).flatMap((line, index) => {
    const transcript = line[language as SubtitleLanguage];
    const [cueStart, cueEnd] = line.time;
    return typeof transcript === "string" ? [{ seq: index + 1, transcript, cueStart, cueEnd }] : [];
  });
}

/** All videos as the app reads them, each with its clips. */
export function getCatalogue(origin: string): CatalogueVideo[] {
  return ownVideos.map(
    ({ id, scene, topics, popularity, publishedAt, isFeatured = false, clips, ...facts }) => {
      const image = `${origin}/media/scenes/${scene}.jpg`;
      const video = {
        _id: id,
        ...facts,
        image,
        backdrop: image,
        difficultyDescription: describeDifficulty(facts.difficulty),
        primaryCategory: String(topics[0]),
        topics,
        popularityWeight: popularity,
        dateFirstPublished: publishedAt,
        created_at: publishedAt,
        updated_at: publishedAt,
        video: { file: `${origin}/media/videos/${id}.mp4`, host: true, yt: "" },
        dialogLines: getDialogLines(id, "en"),
        isFeatured,
      };
      const moreClips = clips.map(({ title, lines }, index) => {
        const dialogLines = video.dialogLines.slice(...lines);
        const startSec = (dialogLines[0]?.cueStart ?? 0) / 1000;
        const stopSec = (dialogLines.at(-1)?.cueEnd ?? 0) / 1000;
        const duration = Math.round(stopSec - startSec);
        return { ...video, _id: `${id}-${index + 1}`, title, duration, startSec, stopSec, dialogLines };
      });
      return { ...video, moreClips };
    },
  );
}
