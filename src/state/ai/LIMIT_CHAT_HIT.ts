/** The error code for a learner who has asked all questions of the day. */
export const LIMIT_CHAT_HIT = "LIMIT_CHAT_HIT";
