import type { ComponentProps } from "react";
import { IconTextInput } from "../../framework/kit/IconTextInput.tsx";
import { PasswordInput } from "../../framework/kit/PasswordInput.tsx";
import { inputHeight } from "./formPieces.tsx";

type Props = ComponentProps<typeof IconTextInput>;

/** An input after which the next one follows. */
export const FormInput = (props: Props) => (
  <IconTextInput height={inputHeight()} submitBehavior="submit" returnKeyType="next" {...props} />
);

export const UsernameInput = (props: Props) => (
  <FormInput leftIcon="account" placeholder="Username" maxLength={10} autoComplete="username" {...props} />
);

/** The last input of a form. */
export const OwnPasswordInput = (props: Props) => (
  <PasswordInput
    leftIcon="lock"
    placeholder="Password"
    autoComplete="current-password"
    maxLength={12}
    height={inputHeight()}
    submitBehavior="submit"
    returnKeyType="done"
    {...props}
  />
);
