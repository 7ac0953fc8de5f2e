import type { ScreenName } from "@/core/enums/ScreenName";
import type { NavigationOptions } from "@/platform/navigation";
import type { Container } from "./Container";
import type { ScreenProps, ShownProps } from "./ScreenProps";

export interface ContainerClass<Name extends ScreenName = ScreenName> {
  /** The one name that it may be registered under. */
  readonly displayName: Name;
  // biome-ignore lint/suspicious/noExplicitAny: each container types the properties of its own opener
  new (props: ScreenProps<any>): Container<any>;
  /** The options the screen opens with. */
  // biome-ignore lint/suspicious/noExplicitAny: as above
  options?(shown: { componentId: string; passProps: ShownProps<any> }): NavigationOptions;
}
