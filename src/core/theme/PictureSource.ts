import type Feather from "@expo/vector-icons/Feather";
import type { ComponentProps } from "react";

/** A file shipped with the app, as the bundler gives it: a number on phones, its address in browsers. */
export type Drawing = number | { readonly uri: string };

export interface IconPicture {
  readonly icon: ComponentProps<typeof Feather>["name"];
  readonly color: string;
  readonly size: number;
}

/** What `Picture` draws: a drawing, or an icon in its colour and size. */
export type PictureSource = Drawing | IconPicture;
