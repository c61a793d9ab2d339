interface RefusalBody {
  error: string;
  errors?: Record<string, string[]>;
  code?: string;
}

/** An error that rules and operations throw to refuse a request. The server answers with its status and body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: RefusalBody,
  ) {
    super(body.error);
  }
}

export function notSignedIn(text = 'Vous devez être connecté.'): Refusal {
  return new Refusal(401, { error: text });
}

export function notEntitled(): Refusal {
  return new Refusal(403, { error: "Vous n'avez pas accès à cette ressource." });
}

export function notFound(): Refusal {
  return new Refusal(404, { error: 'Introuvable.' });
}

export function tooLarge(): Refusal {
  return new Refusal(413, { error: 'Fichier trop volumineux.' });
}

export function tooManyTries(): Refusal {
  return new Refusal(429, { error: 'Trop de tentatives.' });
}

/** Refuses an action that the user may take in general, but not in the record's current state. */
export function notPossible(text = "Cette action n'est plus possible."): Refusal {
  return new Refusal(422, { error: text });
}

/** Refuses an action while a payment is under way, which only the payment provider can end. */
export function payInProcessing(): Refusal {
  return new Refusal(422, {
    error: 'Un paiement est en cours de traitement.',
    code: 'cannot_pay_during_payin_processing',
  });
}

/** Refuses the values of some fields. `texts` has a French error text for each field's name. */
export function invalidFields(texts: Record<string, string>): Refusal {
  const all = Object.values(texts);
  return new Refusal(422, {
    error: all[0] ?? INVALID,
    errors: {
      ...Object.fromEntries(Object.entries(texts).map(([field, text]) => [field, [text]])),
      full_messages: all,
    },
  });
}

export const INVALID = 'est invalide';
