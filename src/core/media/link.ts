import { config } from "../config/config";
import { createMediaLink } from "./createMediaLink";

const { urlHi, magicLink } = config.general;

/** The address of a stored media path. Complete addresses stay as they are. */
export const link = createMediaLink(urlHi, magicLink);
