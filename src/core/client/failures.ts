import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client';

export const MISSING_TOKEN_MESSAGE = 'Missing authorization token in request.';
export const BAN_MESSAGE =
  'Your account has been banned. Account is banned for not following the user terms and policy.';

export const NO_CONNECTION = 'Please check your internet connection';

/** A request that got no answer, or none in time. Each platform has its own words for that, and none for members. */
export class NoAnswer extends Error {
  constructor(cause: unknown) {
    super(NO_CONNECTION, { cause });
  }
}

/** An answer came, but with an error status or a body that can't be read. */
export const isBadAnswer = (error: unknown) => ServerError.is(error) || ServerParseError.is(error);

function textsOfBody(body: string): string[] | undefined {
  try {
    const answer: { errors?: { message: string }[] } = JSON.parse(body);
    return answer.errors?.map(({ message }) => String(message));
  } catch {
    return body ? [body] : undefined;
  }
}

/** What a refusing server wrote, under any HTTP status: its list of errors, or plain text. */
export function serverTexts(error: unknown) {
  if (CombinedGraphQLErrors.is(error)) return error.errors.map(({ message }) => message);
  return isBadAnswer(error) ? textsOfBody(error.bodyText) : undefined;
}

/** The server's word that ends the sign-in, if the error carries one. */
export function signOutMessageOf(error: unknown) {
  const texts = serverTexts(error);
  return [BAN_MESSAGE, MISSING_TOKEN_MESSAGE].find((message) => texts?.includes(message));
}

export const isUnauthorized = (error: unknown) => ServerError.is(error) && error.statusCode === 401;

/** The server doesn't know the sign-in, or no longer. */
export const endsSignIn = (error: unknown) => Boolean(signOutMessageOf(error)) || isUnauthorized(error);

/** The server has said no to the request itself, not to the sign-in behind it. */
export const isRefusal = (error: unknown) => CombinedGraphQLErrors.is(error) && !signOutMessageOf(error);
