import { useEffect, useState } from "react";
import { dressHtml, type PageColors } from "./dressHtml";

/** The page in the app's look; nothing until its type has been read. */
export function useDressedHtml(html: string, colors: PageColors): string | undefined {
  const [dressed, setDressed] = useState<{ html: string; page: string }>();
  useEffect(() => {
    void dressHtml(html, colors).then((page) => setDressed({ html, page }));
  }, [html, colors]);
  return dressed?.html === html ? dressed.page : undefined;
}
