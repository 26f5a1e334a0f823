import * as Mail from 'expo-mail-composer';
import * as Sms from 'expo-sms';

export const mailComposer = {
  isAvailable: () => Mail.isAvailableAsync(),
  /** The recipients don't learn of each other. */
  async open(recipients: string[], { subject, html }: { subject: string; html: string }) {
    await Mail.composeAsync({ bccRecipients: recipients, subject, body: html, isHtml: true });
  },
};

export const smsComposer = {
  isAvailable: () => Sms.isAvailableAsync(),
  async open(recipients: string[], text: string) {
    await Sms.sendSMSAsync(recipients, text);
  },
};

export type MailComposer = typeof mailComposer;
export type SmsComposer = typeof smsComposer;
