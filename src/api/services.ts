import { getOperationAST, type DocumentNode } from 'graphql';

export const SERVICES = ['api', 'api-ai', 'api-auth', 'api-media', 'api-store', 'api-moderator'] as const;
export type Service = (typeof SERVICES)[number];

// By operation name, since the client hands its links a rewritten copy of each document.
const services = new Map<string | undefined, Service>();
const sentOnce = new Set<string | undefined>();
const sentInTurn = new Set<string | undefined>();

export const nameOf = (document: DocumentNode) => getOperationAST(document)?.name?.value;

export function assignService(document: DocumentNode, service: Service) {
  services.set(nameOf(document), service);
}

export function serviceOf(document: DocumentNode): Service {
  return services.get(nameOf(document)) ?? 'api';
}

/**
 * Marks an operation that is never re-sent by itself, because only its answer may have been lost:
 * a second one would charge or count again, undo the first, or make a second record.
 */
export function once<Document extends DocumentNode>(document: Document) {
  sentOnce.add(nameOf(document));
  return document;
}

export function isOnce(document: DocumentNode) {
  return sentOnce.has(nameOf(document));
}

/**
 * Marks an operation that stores a choice, which the member may change at once. Each waits for those before that set
 * the same field: re-sent after a lost answer, the older choice would overwrite the newer.
 */
export function inTurn<Document extends DocumentNode>(document: Document) {
  sentInTurn.add(nameOf(document));
  return document;
}

export function isInTurn(document: DocumentNode) {
  return sentInTurn.has(nameOf(document));
}
