import { type ComponentType, type ReactNode, useEffect, useState } from "react";

/**
 * A drawing that the first screen doesn't need: it is loaded when it is first shown, or before that by `fetch`, and then
 * drawn at once. What can't be loaded calls `fail`, and is tried again the next time.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  fail: (props: Props) => void,
  meanwhile: ReactNode = null,
): ComponentType<Props> & { readonly fetch: () => Promise<void> } {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async (): Promise<void> => {
    loaded ??= await load();
  };
  function Later(props: Props) {
    const [, setReady] = useState(loaded !== undefined);
    useEffect(() => {
      fetch().then(
        () => setReady(true),
        (error: unknown) => {
          console.error("Loading a drawing", error);
          fail(props);
        },
      );
      // Once for each time that it is shown.
      // oxlint-disable-next-line react/exhaustive-deps
    }, []);
    const Drawing = loaded;
    return Drawing ? <Drawing {...props} /> : meanwhile;
  }
  return Object.assign(Later, { fetch });
}
