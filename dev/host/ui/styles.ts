import { insets } from '../../web/launchProps';

/** The look of the stand-in host: kin to the app, with a mark that tells them apart. */
export const styles = `
:host { all: initial; }
* { box-sizing: border-box; scrollbar-width: none; }
::-webkit-scrollbar { display: none; }
.layer { position: fixed; inset: 0; z-index: 2147483000; pointer-events: none; overflow: hidden;
  font: 15px/1.45 -apple-system, 'Noto Sans CJK SC', 'Noto Sans SC', sans-serif; color: #333; }
.layer > * { pointer-events: auto; }
button, input, textarea, select { font: inherit; color: inherit; }
button { border: 0; cursor: pointer; background: none; }

.toast { position: absolute; left: 50%; bottom: 18%; width: max-content; max-width: 78%; transform: translateX(-50%); padding: 10px 18px;
  border-radius: 20px; background: #26243ae6; color: #fff; text-align: center; pointer-events: none;
  box-shadow: 0 6px 24px #26243a33; animation: rise .18s ease-out; }

.page { position: absolute; inset: 0; display: flex; flex-direction: column; background: #f6f5fb;
  padding-bottom: ${insets.bottom}px; animation: enter .24s cubic-bezier(.2, .8, .3, 1); }
.bar { display: flex; align-items: center; height: ${52 + insets.top}px; padding: ${insets.top}px 8px 0; background: #fff; flex: none; }
.bar b { flex: 1; text-align: center; font-size: 17px; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
.back { width: 44px; height: 44px; font-size: 26px; line-height: 1; color: #6e7087; }
.mark { width: 44px; font-size: 10px; line-height: 1.2; text-align: center; color: #a6a7b3; }
.body { flex: 1; overflow: auto; }

.shade { position: absolute; inset: 0; display: flex; background: #1f1d3366; animation: fade .18s; }
.sheet { align-self: flex-end; width: 100%; max-height: 82%; overflow: auto; padding: 18px 18px ${24 + insets.bottom}px; background: #fff;
  border-radius: 20px 20px 0 0; animation: rise .22s ease-out; }
.dialog { margin: auto; width: 290px; padding: 24px 20px 18px; background: #fff; border-radius: 18px; text-align: center;
  animation: rise .18s ease-out; }
h2 { margin: 0 0 8px; font-size: 17px; }
p { margin: 0 0 14px; color: #6e7087; overflow-wrap: anywhere; }
.buttons { display: flex; flex-direction: column; gap: 10px; margin-top: 6px; }
.button { display: block; width: 100%; min-height: 44px; border-radius: 22px; background: #f1f0fa; color: #6e7087; }
.button.main { background: linear-gradient(90deg, #a79fff, #897fff); color: #fff; font-weight: 600; }
.note { font-size: 11px; color: #a6a7b3; text-align: center; margin: 12px 0 0; }

.round { border-radius: 50%; object-fit: cover; background: #e6e3ff; flex: none; }
.card { margin: 16px; padding: 24px 20px; background: #fff; border-radius: 18px; text-align: center; }
.room { color: #fff; background: linear-gradient(160deg, #6a5af9, #a18cd1 60%, #fbc2eb); }
.room .bar { background: none; }
.room .back, .room .mark { color: #fff; }
.seats { display: grid; grid-template-columns: repeat(4, 1fr); gap: 18px 8px; padding: 24px 16px; text-align: center;
  font-size: 12px; }
.seat { width: 56px; height: 56px; margin: 0 auto 6px; border-radius: 50%; border: 2px solid #ffffff66;
  background: #ffffff26; display: block; }
.foot { padding: 12px 20px 28px; flex: none; }

.lines { display: flex; flex-direction: column; gap: 12px; padding: 16px 12px; }
.line { display: flex; gap: 8px; align-items: flex-start; }
.line.own { flex-direction: row-reverse; }
.bubble { max-width: 70%; padding: 9px 13px; border-radius: 4px 16px 16px; background: #fff; overflow-wrap: anywhere; }
.own .bubble { border-radius: 16px 4px 16px 16px; background: linear-gradient(90deg, #a79fff, #897fff); color: #fff; }
.entry { display: flex; gap: 8px; padding: 10px 12px 14px; background: #fff; }
.entry input, .area { flex: 1; min-width: 0; padding: 10px 14px; border: 0; border-radius: 20px; background: #f1f0fa; outline: none; }
.area { display: block; width: 100%; min-height: 96px; border-radius: 14px; resize: none; margin-bottom: 12px; }
.entry .button { width: 72px; }

.grid { display: grid; grid-template-columns: repeat(4, 1fr); gap: 10px; margin: 12px 0 16px; }
.gift { padding: 8px 2px; border-radius: 12px; border: 1.5px solid transparent; font-size: 12px; background: #f8f7fe; }
.gift img { display: block; width: 42px; height: 42px; margin: 2px auto 4px; }
.gift.chosen { border-color: #897fff; background: #efecff; }
.preview { display: flex; gap: 12px; align-items: center; padding: 12px; margin: 12px 0 16px; border-radius: 14px; background: #f6f5fb; }
.preview img { width: 56px; height: 56px; border-radius: 10px; object-fit: cover; }
.preview div { min-width: 0; }
.preview p { margin: 2px 0 0; font-size: 12px; display: -webkit-box; -webkit-line-clamp: 2; -webkit-box-orient: vertical; overflow: hidden; }

.panel { position: absolute; right: 8px; left: 8px; bottom: 8px; height: 62%; display: flex; flex-direction: column; gap: 8px;
  padding: 12px; border-radius: 16px; background: #26243af2; color: #e9e7fb; font: 12px/1.5 ui-monospace, monospace; }
.panel header { display: flex; gap: 8px; align-items: center; }
.panel header b { flex: 1; }
.panel .log { flex: 1; overflow: auto; }
.panel details { border-bottom: 1px solid #ffffff1a; padding: 3px 0; }
.panel pre { margin: 4px 0; white-space: pre-wrap; overflow-wrap: anywhere; color: #b9b3ff; }
.panel textarea { height: 116px; border: 0; border-radius: 10px; padding: 8px; background: #1b192b; color: #e9e7fb; resize: none; }
.panel select, .panel button { min-height: 30px; border: 0; border-radius: 8px; padding: 0 10px; background: #ffffff1f; color: #fff; }
.panel select { flex: 1; min-width: 0; }
.panel option { color: #333; }
.panel .send { background: #897fff; }
.opener { position: absolute; right: 10px; bottom: 96px; width: 40px; height: 40px; border-radius: 20px; background: #26243acc; color: #fff; }

@keyframes rise { from { opacity: 0; translate: 0 14px; } }
@keyframes fade { from { opacity: 0; } }
@keyframes enter { from { transform: translateX(100%); } }
`;
