import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { controlStrings } from "./controlStrings";

interface Props extends ActivityIndicatorProps {
  activityState: Pick<IObservableValue<ActivityState>, "get">;
  /** Pulling a list down has a sign of its own. */
  isRefreshing?: Pick<IObservableValue<boolean>, "get">;
}

/** The footer of a list while it loads more. */
export const DefaultActivityIndicator = observer(function DefaultActivityIndicator(props: Props) {
  const { activityState, isRefreshing, ...rest } = props;
  if (activityState.get() !== ActivityState.ACTIVE || isRefreshing?.get()) return null;
  return <ActivityIndicator aria-label={controlStrings.loading} {...rest} />;
});
