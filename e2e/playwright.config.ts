import { defineConfig, devices } from "@playwright/test";

export default defineConfig({
  globalSetup: "./setup.ts",
  outputDir: "../test-results",
  forbidOnly: Boolean(process.env.CI),
  fullyParallel: true,
  // `npm test` runs a journey that needed its second try three more times, alone, and fails if one of these does.
  retries: 1,
  workers: 4,
  // A busy machine is slow, not wrong.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  use: {
    ...devices["Pixel 7"],
    contextOptions: { reducedMotion: "reduce" },
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
    actionTimeout: 30_000,
    screenshot: "only-on-failure",
  },
});
