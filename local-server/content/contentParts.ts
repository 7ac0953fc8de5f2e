import { dictionaryContent } from "../dictionary/dictionaryContent";
import { videoContent } from "../video/videoContent";
import type { ContentPart } from "./ContentPart";

/** To add queries, write a part in your service's folder and name it here. */
export const contentParts: ContentPart[] = [dictionaryContent, videoContent];
