import { type Ref, useState } from "react";
import { TextInput, type TextInputInstance, type TextInputProps } from "react-native";
import { LARGEST_TEXT } from "../../platform/Text";

interface Props extends TextInputProps {
  readonly ref?: Ref<TextInputInstance>;
}

/**
 * A text input that shows at once what is typed. Its dialog is drawn only with the next frame: until then the
 * input would get the old text back, lose letters and move the cursor.
 */
export function TextField(props: Props) {
  const { value, onChangeText } = props;
  const [drawn, setDrawn] = useState(props);
  const [text, setText] = useState(value);
  if (props !== drawn) {
    setDrawn(props);
    setText(value);
  }
  return (
    <TextInput
      maxFontSizeMultiplier={LARGEST_TEXT}
      {...props}
      // Browsers know `submitBehavior` by its older name.
      blurOnSubmit={props.submitBehavior !== "submit"}
      value={value === undefined ? undefined : text}
      onChangeText={(typed) => {
        setText(typed);
        onChangeText?.(typed);
      }}
    />
  );
}
