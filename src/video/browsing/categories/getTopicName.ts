import { favoriteObj } from "@/core/tables/favorite";
import { translateTopic } from "@/core/tables/translateTopic";
import { getCategoryNameByID } from "./getCategoryNameByID";

/** In the language of the app. The server names a category; offline, the app's own table does. */
export const getTopicName = (id?: string | null): string =>
  translateTopic((id && (getCategoryNameByID(id) || favoriteObj()[id]?.name)) || "");
