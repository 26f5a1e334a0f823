/*
 * Serves a few fixed articles as pages, with one route made from each entry of a table. A new
 * entry there is enough to get a new page, as the paths come from the keys.
 */
import type { Route } from '../http/route';
import { page } from './page';

/**
 * The key is the last part of the path: `privacy` is served at `/app/privacy`. Headings and texts
 * go into the page as HTML, so a `<` or `&` in them has to be written as an entity; `page` escapes
 * the title itself.
 */
const articles: Record<string, { title: string; sections: Record<string, string> }> = {
  privacy: {
    title: 'Privacy Policy',
    sections: {
      'What we keep': 'Your profile, your photos and videos, your messages, and the place you have chosen.',
      'Who sees it': 'Members see your profile. Private photos are shown only to those you let in.',
      'Your choices': 'You can change your details, pause your account or delete it in the settings.',
    },
  },
  terms: {
    title: 'Terms of Use',
    sections: {
      'Who may join': 'You must be 18 or older, and your profile must be about you.',
      'How we treat each other':
        'No harassment, hate, spam or scams. Accounts that break this rule are banned.',
      Credits: 'Credits pay for extras inside Talvoren and cannot be exchanged for money.',
    },
  },
  cookies: {
    title: 'Cookie Policy',
    sections: {
      'What is stored on your device': 'Your sign-in, your theme and your language.',
      'Measuring and advertising': 'These identifiers are used only when you have agreed to it.',
    },
  },
  ghosting: {
    title: 'About ghosting',
    sections: {
      'What it is': 'Ghosting is leaving a conversation without a word.',
      'What you can do': 'If you have lost interest, end the chat with a kind message. It takes a moment.',
      'What we do': 'Members who leave three or more chats unanswered get a notice on their card.',
    },
  },
};

const NOTE = '<p><small>A sample text of the stand-in server.</small></p>';

/**
 * The sections are turned into HTML once, when the module loads. Only the frame around them is
 * made for each request, since the theme comes from its address.
 */
export const productPageRoutes = Object.entries(articles).map(([name, { title, sections }]): Route => {
  const body = Object.entries(sections).map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`);
  return { method: 'GET', path: `/app/${name}`, answer: ({ url }) => page(url, title, NOTE + body.join('')) };
});
