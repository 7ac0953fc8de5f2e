import { videoStrings } from "../videoStrings";

/** Only its host knows what a video from a link is called, and may not have answered yet. */
export const getVideoName = (title = ""): string => title || videoStrings.hostVideo;
