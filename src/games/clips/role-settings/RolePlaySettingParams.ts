import type { ScreenName } from "@/core/enums/ScreenName";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** `onChange` follows each change, once the learner's settings have it. */
    [ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN]: { onChange?(): void };
  }
}
