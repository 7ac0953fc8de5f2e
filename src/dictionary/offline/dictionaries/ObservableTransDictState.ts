import { recordOf } from "@/state/recordOf";

/** A translation dictionary that can be downloaded. */
export class ObservableTransDictState extends recordOf<{
  _id: string;
  name: string;
  /** Where it is downloaded from. */
  uri: string;
  nativeName: string;
}>() {}
