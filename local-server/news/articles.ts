import { readdirSync } from "node:fs";
import { readEntries } from "../content/readEntries";
import { type TranslatedText, toTexts } from "../translation/readTexts";

export interface Article {
  id: string;
  title: TranslatedText;
  description: TranslatedText;
  author: string;
  /** What it is about: one of our scenes, or the name of a drawing. */
  picture: { scene: string } | { drawing: string };
  /** Topics, and for learners' news a level: "beginner", "intermediate" or "advanced". */
  categories: string[];
  /** Sentence by sentence. */
  paragraphs: TranslatedText[][];
  /** Its place among so many of its level. */
  place: number;
  siblings: number;
}

const folder = "local-server/news/texts";

/** All of them are our own and stay true. */
export const articles: Article[] = readdirSync(folder).flatMap((name) =>
  readEntries(`${folder}/${name}`).map(({ get, getList, getText, body }, place, { length: siblings }) => {
    const scene = get("scene");
    return {
      id: get("id"),
      title: getText("title"),
      description: getText("description"),
      author: get("author") || "Tovi",
      picture: scene ? { scene } : { drawing: get("drawing") },
      categories: [get("level"), ...getList("topics")].filter(Boolean),
      paragraphs: body.split(/\n\n+/).map((paragraph) => toTexts(paragraph.replace(/^- /gm, ""))),
      place,
      siblings,
    };
  }),
);
