import Feather from "@expo/vector-icons/Feather";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { ActionRow } from "../views/ActionRow";
import { IconAiExplain } from "./IconAiExplain";
import { LabelError } from "./LabelError";

interface Props {
  theme: Theme;
  isLoading: boolean;
  isError: boolean;
  onClick(): void;
}

/** The row that asks the AI for an explanation. */
export function ItemAiExplain({ theme, isLoading, isError, onClick }: Props) {
  if (isError) return <LabelError theme={theme} onClick={onClick} />;
  const title = isLoading ? strings.AI_thinking : strings.AI_Explain;
  return (
    <ActionRow testID="AI_EXPLAIN_ROW" theme={theme} label={title} onPress={onClick}>
      <IconAiExplain theme={theme} title={title} />
      {isLoading ? (
        <LoadingLines size={18} />
      ) : (
        <Feather name="chevron-right" size={20} color={getPalette(theme).note} />
      )}
    </ActionRow>
  );
}
