import { favoriteObj } from "@/core/tables/favorite";
import { translateTopic } from "@/core/tables/translateTopic";
import { getCatNameByID } from "./getCatNameByID";

/** In the language of the app. The server names a category; offline, the app's own table does. */
export const getTopicName = (id?: string | null): string =>
  translateTopic((id && (getCatNameByID(id) || favoriteObj()[id]?.name)) || "");
