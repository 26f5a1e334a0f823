import type { MailComposer, SmsComposer } from './composers';
import { followLink } from './followLink.web';

const listed = (recipients: string[]) => encodeURIComponent(recipients.filter(Boolean).join(','));

function plainText(html: string) {
  const { body } = new DOMParser().parseFromString(html.replaceAll('<br/>', '\n'), 'text/html');
  return (body.textContent ?? '').replaceAll('\n', '\r\n');
}

export const mailComposer: MailComposer = {
  isAvailable: async () => true,
  async open(recipients, { subject, html }) {
    const text = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(plainText(html))}`;
    followLink(`mailto:?bcc=${listed(recipients)}&${text}`);
  },
};

export const smsComposer: SmsComposer = {
  isAvailable: async () => true,
  async open(recipients, text) {
    const numbers = listed(recipients).replace(/%2B|%2C/g, decodeURIComponent);
    followLink(`sms:${numbers}?body=${encodeURIComponent(text)}`);
  },
};
