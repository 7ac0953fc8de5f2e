import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ItemDef, type ItemDefProps } from "../views/ItemDef";
import { IconAiExplain } from "./IconAiExplain";

/** A meaning that the AI wrote. */
export function ItemDefAi({ onAdd, ...rest }: Omit<ItemDefProps, "tag">) {
  const add = () => {
    // The statistics know this event by its name with the space.
    RemoteLogger.logEvent("kest_add_word ", { where: "AI" });
    return onAdd();
  };
  return <ItemDef {...rest} tag={<IconAiExplain isSmall />} onAdd={add} />;
}
