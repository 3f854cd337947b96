import { Component, type ReactNode } from "react";

/** A drawing that fails is logged and left out; everything around it goes on. */
export class Guarded extends Component<{ readonly children: ReactNode }, { readonly failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown): void {
    console.error("A drawing failed", error);
  }

  override render(): ReactNode {
    return this.state.failed ? null : this.props.children;
  }
}
