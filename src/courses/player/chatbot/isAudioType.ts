/*
 * Tells sound files by the extension of their path alone.
 */
import { getExtension } from "@/core/text/getExtension";

const AUDIO = new Set(["mp3", "m4a", "aac", "wav", "ogg", "oga", "opus", "flac", "amr", "caf", "wma"]);

export const isAudioType = (path: string): boolean => AUDIO.has(getExtension(path));
