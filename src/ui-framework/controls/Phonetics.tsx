import type { ComponentProps } from "react";
import { formatPhonetics } from "@/core/text/formatPhonetics";
import { DefaultText } from "./DefaultText";

type Props = Omit<ComponentProps<typeof DefaultText>, "children"> & { text: string };

/** How a word is said, written the same wherever the word is shown. */
export const Phonetics = ({ text, ...rest }: Props) => (
  <DefaultText {...rest}>{formatPhonetics(text)}</DefaultText>
);
