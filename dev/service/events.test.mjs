import assert from 'node:assert/strict';
import { test } from 'node:test';
import { useService } from './lib/testClient.mjs';

const { get, post } = useService();

const birthdays = async (action) => (await get('/activity/operator', { type: 'birthday', action })).docs;

test('a birthday card that the host has sent stays sent, and heads the list of sent cards once', async () => {
  const [{ event_id }] = await birthdays('paging_events');
  await post('/host/birthday_card', { event_id, theme_type: 'cake', send_time_str: '2030-01-01 09:00' });
  await post('/host/birthday_card', { event_id, theme_type: 'cake', send_time_str: '2030-01-01 10:00' });

  const [reminder] = await birthdays('paging_events');
  assert.equal(reminder.status, 'sended');
  const [first, second] = await birthdays('bless_send_list');
  assert.deepEqual([first.event_id, first.send_time_str], [event_id, '2030-01-01 10:00']);
  assert.notEqual(second.event_id, event_id);
});
