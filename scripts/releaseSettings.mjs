/** The least that the app must be told to be built for the stores, with examples. */
export const releaseSettings = {
  EXPO_PUBLIC_SERVER_URL: "https://tovi.example.com",
  EXPO_PUBLIC_PRIVACY_POLICY_URL: "https://tovi.example.com/privacy",
  EXPO_PUBLIC_IOS_APP_ID: "1",
};
