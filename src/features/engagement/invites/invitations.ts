import { settings } from '@/device/settings';
import type { Translate } from '@/model/translate';
import { inviteLink } from './inviteLink';

const sentencesIn = (t: Translate) => ({
  greeting: t(
    "Hey, I'm using the Talvoren app and I think you should too. It's a great way to meet new people and make new friends.",
  ),
  code: t('My invite code is:'),
  download: t(
    'Download the app and use my code to sign up. You can submit the code at the signup screen and receive 100 free credits!',
  ),
  webpage: t('You can also sign up at the webpage here:'),
  farewell: t('Hope to see you there!'),
});

const escaped = (text: string) => text.replace(/[&<>'"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const anchor = (link: string) => `<a href='${escaped(link)}'>${escaped(link)}</a>`;

export function invitationMail(username: string, t: Translate) {
  const { greeting, code, download, webpage, farewell } = sentencesIn(t);
  const paragraphs = [
    greeting,
    `${code} `,
    `<center><span style='font-size: 28'>${escaped(username)}</span></center>`,
    download,
    anchor(settings.INSTALL_LINK),
    `${webpage} ${anchor(inviteLink(username))}`,
    farewell,
  ];
  return {
    subject: `${t('Join me in the app')} Talvoren`,
    html: `<html>${paragraphs.join('<br/><br/>')}</html>`,
  };
}

export function invitationSms(username: string, t: Translate) {
  const { greeting, code, download, webpage, farewell } = sentencesIn(t);
  return [
    greeting,
    code,
    username,
    download,
    `${t('You can find the app in App Store or Google Play. Just search for:')} Talvoren`,
    `${webpage}\n${inviteLink(username)}`,
    farewell,
  ].join('\n\n');
}
