/** Opens the sample word book. Only for this server, which keeps nobody's real data. */
export const sampleAccount = { email: "linh@example.com", password: "learn-more" };
