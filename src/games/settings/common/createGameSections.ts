import { strings } from "@/core/strings/strings";
import type { GameCommonSettings } from "@/exercises/settings/GameCommonSettingsDelegate";
import { quizStrings } from "../../quiz/quizStrings";
import type { SettingsSection } from "../form/GameSettingRow";
import type { OpenSettings } from "../form/GameSettingsScreenDelegate";
import { gameSettingStrings } from "../gameSettingStrings";
import { createReviewRows } from "../review/createReviewRows";

/** What the learner reads for the terms that a quiz draws from. A pool without a name shows its own. */
function getPoolName(pool: string): string {
  if (pool === "learned" || pool === "active") return quizStrings[pool];
  return pool.charAt(0).toUpperCase() + pool.slice(1);
}

const pools = ["learned", "active"];

/**
 * The sections for what the games of a set have in common. The side of a card and the number of grade buttons are
 * stored as well, but only reviews know them.
 */
export function createGameSections(
  open: OpenSettings<GameCommonSettings>,
  limits: readonly number[],
): SettingsSection<GameCommonSettings>[] {
  const { priority } = createReviewRows(open);
  return [
    {
      header: gameSettingStrings.practice,
      rows: [
        priority,
        {
          field: "maxLimit",
          testID: "LIMIT_BTN",
          text: gameSettingStrings.wordsPerGame,
          choices: limits.map((limit) => [limit, `${limit}`]),
          getChoiceId: (limit) => `SELECT_LIMIT_BTN_BY_LIMIT_${limit}`,
        },
        { field: "autoplayAudio", testID: "AUTOPLAY_AUDIO_BTN", text: gameSettingStrings.readAloud },
        {
          field: "autoplayVideo",
          testID: "AUTOPLAY_VIDEO_BTN",
          text: gameSettingStrings.showClips,
          description: gameSettingStrings.showClipsDesc,
        },
      ],
    },
    {
      header: strings.QUIZ_SETTINGS,
      rows: [
        {
          field: "vocabularyPool",
          testID: "VOCABULARY_POOL_BTN",
          text: strings.Vocabulary_Pool,
          description: strings.Vocabulary_Pool_desc,
          choices: pools.map((pool) => [pool, getPoolName(pool)]),
          getChoiceId: (pool) => `SELECT_VOCABULARY_POOL_BTN_${pool}`,
        },
        {
          field: "autoShowKeyboard",
          testID: "WRITING_AUTO_SHOW_KEYBOARD_BTN",
          text: strings.Auto_Show_Keyboard,
          description: strings.Auto_Show_Keyboard_desc,
        },
        {
          field: "highlightOnError",
          testID: "WRITING_HIGHLIGHT_ON_ERROR_BTN",
          text: strings.Highlight_On_Error,
          description: strings.Highlight_On_Error_desc,
        },
      ],
    },
  ];
}
