import { Component, type ReactNode } from "react";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { reportFailure } from "@/core/utils/reportFailure";
import { StateView } from "../controls/StateView";

interface Props {
  /** Of the screen, for the report. */
  name: string;
  /** Says nothing, as nobody would see it. */
  isHidden?: boolean;
  children: ReactNode;
}

/** A screen that cannot be drawn says so, and leaves all others alone. */
export class FailureBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    reportFailure(error, this.props.name);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    if (this.props.isHidden) return null;
    const { theme } = ServiceRegistry.services.rootStore.themeStore;
    return (
      <StateView theme={theme} kind="error" isLocal onAction={() => this.setState({ hasFailed: false })} />
    );
  }
}
