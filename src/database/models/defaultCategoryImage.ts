import { env } from "@/core/config/env";

/** Shown for word books without a picture, and never stored. */
export const defaultCategoryImage = new URL("/images/icons/favicon-96x96.png", env.SERVER_URL).href;
