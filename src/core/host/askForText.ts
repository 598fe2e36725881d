import { tranlationText } from '@/core/language/tranlation';
import { parseJson } from '@/core/utils/parseJson';
import { openMentionsTextInput, showToast } from './rnToNativeUtils';

/** A half-open range of a text, in UTF-16 code units. */
export interface Mention {
  start_index: number;
  end_index: number;
  user_id: string;
}

export interface TypedText {
  text: string;
  /** As the host describes them; they go to the server unchanged. */
  mentions: Mention[];
}

/** Opens the host's text input. An error, or an answer that can't be read, is a toast. */
export function askForText(placeholder: string, onText: (typed: TypedText) => void): void {
  openMentionsTextInput({ placeholder_text: placeholder }, (error, result) => {
    const answer = error ? undefined : parseJson<TypedText>(result);
    if (!answer) {
      showToast((typeof error === 'string' ? error : error?.message) || tranlationText('打开输入框失败'));
      return;
    }
    onText({
      text: typeof answer.text === 'string' ? answer.text : '',
      mentions: Array.isArray(answer.mentions) ? answer.mentions : [],
    });
  });
}
