/**
 * The version of the shape that synchronised records have, compared as text. Raise it when this app learns to read
 * values or keys that it did not know before: records it could not read then are downloaded again.
 */
export const currentComparableCommonVersion = "0001";
