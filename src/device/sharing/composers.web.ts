import type { MailComposer, SmsComposer } from './composers';
import { followLink } from './followLink.web';

const listed = (recipients: string[]) =>
  recipients
    .filter(Boolean)
    .map((recipient) => encodeURIComponent(recipient).replace(/%40|%2B/g, decodeURIComponent))
    .join(',');

function plainText(html: string) {
  const { body } = new DOMParser().parseFromString(html.replaceAll('<br/>', '\n'), 'text/html');
  return (body.textContent ?? '').replaceAll('\n', '\r\n');
}

export const mailComposer: MailComposer = {
  isAvailable: async () => true,
  async open(recipients, { subject, html }) {
    const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(plainText(html))}`;
    followLink(`mailto:${listed(recipients)}?${query}`);
  },
};

export const smsComposer: SmsComposer = {
  isAvailable: async () => true,
  open: async (recipients, text) => followLink(`sms:${listed(recipients)}?body=${encodeURIComponent(text)}`),
};
