import type { ChatEventRecord } from '@/core/platform/hostTypes';
import { emit, later, push } from '../events';
import { signedInUser } from '../signedIn';
import { avatar, element } from '../ui/element';
import { showPage } from '../ui/page';

export interface Chat {
  /** "SINGLE", "CROWD", "CROWD_FORCE", "FAMILY" or "FEEDBACK" */
  msg_type: string;
  conversation_id: string;
  /** the peer, or the group */
  id: string;
  name: string;
  image?: string;
  sex?: number;
  draft?: string;
}

interface Line {
  own: boolean;
  text: string;
}

const REPLY_DELAY = 1200;
const replies = [
  '哈哈，好呀！',
  '等我一下，马上来',
  '今晚一起玩吗？',
  '收到～',
  '真的吗？快讲讲',
  '我也是这么想的',
];

/** What was said in this visit, by conversation. */
const histories = new Map<string, Line[]>();

/** A chat in which the other side answers, also after the page has been closed. */
export function openChat(chat: Chat): void {
  const history = histories.get(chat.conversation_id) ?? [{ own: false, text: '你好呀，很高兴认识你' }];
  histories.set(chat.conversation_id, history);

  const lines = element('div', { className: 'lines' }, ...history.map((line) => drawLine(chat, line)));
  const body = element('div', { className: 'body' }, lines);
  const input = element('input', { value: chat.draft ?? '', placeholder: '说点什么' });

  const say = (line: Line) => {
    history.push(line);
    lines.append(drawLine(chat, line));
    body.scrollTop = body.scrollHeight;
    emit('EVENT_CHAT', chatRecord(chat, line, line.own || page.isOpen));
  };
  const form = element(
    'form',
    { className: 'entry' },
    input,
    element('button', { className: 'button main' }, '发送'),
  );
  form.onsubmit = (event) => {
    event.preventDefault();
    const text = input.value.trim();
    if (!text) return;
    input.value = '';
    say({ own: true, text });
    later(() => say({ own: false, text: replies[history.length % replies.length] }), REPLY_DELAY);
  };

  const page = showPage(chat.name || '聊天', [body, form], {
    onClose: () => {
      const { msg_type, conversation_id } = chat;
      push('ACTION_UPDATE_DRAFT_MESSAGE', { id: conversation_id, msg_type, message: input.value });
      emit('LEAVE_EVENT_CHAT', { CONVERSATION_TYPE: msg_type, CONVERSATION_ID: conversation_id });
    },
  });
  body.scrollTop = body.scrollHeight;
}

function drawLine({ image }: Chat, { own, text }: Line): HTMLElement {
  return element(
    'div',
    { className: own ? 'line own' : 'line' },
    avatar(own ? signedInUser().image : image, 38),
    element('div', { className: 'bubble' }, text),
  );
}

/** In a chat of two the record always names the other one; in a group, who spoke. */
function chatRecord(chat: Chat, { own, text }: Line, read: boolean): ChatEventRecord {
  const { msg_type, conversation_id, id, name, image = '', sex = 0 } = chat;
  const isGroup = msg_type !== 'SINGLE' && msg_type !== 'FEEDBACK';
  const self = signedInUser();
  const speaker = isGroup && own ? self : { id, name, image, sex };
  return {
    MSG_TYPE: msg_type,
    CONVERSATION_ID: conversation_id,
    USER_ID: speaker.id,
    USER_NAME: speaker.name,
    USER_ICON: speaker.image,
    USER_SEX: speaker.sex,
    CHAT_MESSAGE: text,
    CHAT_TIME: Date.now(),
    READ: read,
    ...(isGroup && { CROWD_NAME: name, CROWD_IMAGE: image, GID: id }),
  };
}
