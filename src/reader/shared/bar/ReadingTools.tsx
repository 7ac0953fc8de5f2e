import type { ReactNode } from "react";
import type { ReadAloudProps } from "../ReadAloudProps";
import { SpeedButton } from "../speed/SpeedButton";
import { LookUpSwitch } from "./LookUpSwitch";

/** The tools while a reader reads aloud, around its play button. */
export function ReadingTools({ children, ...props }: ReadAloudProps & { children: ReactNode }) {
  return (
    <>
      <SpeedButton {...props} />
      {children}
      <LookUpSwitch {...props} />
    </>
  );
}
