/*
 * Shows one of three faces for an AI request: an invitation to ask, a waiting row, or an error
 * panel with a retry. It keeps no state of its own, so the caller's two flags decide the face, and
 * the same callback serves both the first try and the next.
 */
import Feather from "@expo/vector-icons/Feather";
import { strings } from "@/core/strings/strings";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ActionRow } from "../views/ActionRow";
import { IconAiExplain } from "./IconAiExplain";
import { LabelError } from "./LabelError";

interface Props {
  /**
   * The row can still be pressed while this is true, so the caller's onClick has to bear repeated
   * calls.
   */
  isLoading: boolean;
  isError: boolean;
  onClick(): void;
}

/** The row that asks the AI for an explanation. */
export function ItemAiExplain({ isLoading, isError, onClick }: Props) {
  const { note } = usePalette();
  // An error wins over loading when both flags are set. The palette hook stands above this return
  // because hooks must run in the same order at each render.
  if (isError) return <LabelError onClick={onClick} />;
  // Used twice below, as the row's label and as the visible title, so the two cannot drift apart.
  const title = isLoading ? strings.AI_thinking : strings.AI_Explain;
  return (
    <ActionRow testID="AI_EXPLAIN_ROW" label={title} onPress={onClick}>
      <IconAiExplain title={title} />
      {isLoading ? <LoadingLines size={18} /> : <Feather name="chevron-right" size={20} color={note} />}
    </ActionRow>
  );
}
