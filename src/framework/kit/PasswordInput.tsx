import { type ComponentProps, useState } from "react";
import { IconTextInput } from "./IconTextInput.tsx";

/** A password whose eye shows and hides its characters. */
export function PasswordInput(props: ComponentProps<typeof IconTextInput>) {
  const [hidden, setHidden] = useState(true);
  return (
    <IconTextInput
      {...props}
      secureTextEntry={hidden}
      rightIcon={hidden ? "eye" : "eye-off"}
      onRightIconPress={() => setHidden(!hidden)}
    />
  );
}
