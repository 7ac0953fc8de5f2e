import type { TableName } from "../facade/TableName";

/** The tables of the database that outlives sign-outs, as queries see them. */
export interface SharedSchema {
  [TableName.SESSION]: { sessionKey: string; sessionValue: string | null };
  [TableName.CACHE_COURSE]: { courseId: string; path: string | null };
  [TableName.CACHE_COURSE_INFO]: { courseId: string; dataValue: string | null };
}
