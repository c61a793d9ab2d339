import type { authentication } from './fr/authentication';
import type { commons } from './fr/commons';
import type { conversations } from './fr/conversations';
import type { form } from './fr/form';
import type { offers } from './fr/offers';
import type { profile } from './fr/profile';
import type { rides } from './fr/rides';
import type { ridesSearch } from './fr/ridesSearch';
import type { routes } from './fr/routes';
import type { technicalInfos } from './fr/technicalInfos';
import type { transactions } from './fr/transactions';
import type { updates } from './fr/updates';
import type { welcome } from './fr/welcome';
import type { Namespace } from './namespaces';

export interface Texts {
  commons: typeof commons;
  authentication: typeof authentication;
  conversations: typeof conversations;
  offers: typeof offers;
  profile: typeof profile;
  form: typeof form;
  technicalInfos: typeof technicalInfos;
  rides: typeof rides;
  welcome: typeof welcome;
  transactions: typeof transactions;
  ridesSearch: typeof ridesSearch;
  updates: typeof updates;
  routes: typeof routes;
}

/** The content at the end of a key: a text, or a list that is returned as a whole. */
type Leaf = string | readonly unknown[];

type Name<Node> = Extract<keyof Node, string>;

/** The part of a table at a path. An empty path gives the whole table. */
type At<Node, Path extends string> = Path extends ''
  ? Node
  : Path extends `${infer Head}.${infer Tail}`
    ? At<Node[Head & keyof Node], Tail>
    : Node[Path & keyof Node];

type LeafPath<Node> = {
  [K in Name<Node>]: Node[K] extends Leaf
    ? K extends `${string}_other`
      ? never
      : K
    : `${K}.${LeafPath<Node[K]>}`;
}[Name<Node>];

type GroupPath<Node> = {
  [K in Name<Node>]: Node[K] extends Leaf ? never : K | `${K}.${GroupPath<Node[K]>}`;
}[Name<Node>];

/** The path of a group of texts inside a namespace. A screen that names this path can shorten its keys. */
export type KeyPrefix<N extends Namespace> = '' | GroupPath<Texts[N]>;

export type Key<N extends Namespace, P extends string = ''> = LeafPath<At<Texts[N], P>>;

/** The content of the placeholders in a text: "name" or "date, dd/MM/yyyy". */
type Placeholder<Text> = Text extends `${string}{{${infer Inside}}}${infer Rest}`
  ? Inside | Placeholder<Rest>
  : never;

type Trimmed<Text extends string> = Text extends ` ${infer Rest}` | `${infer Rest} ` ? Trimmed<Rest> : Text;

type ValueName<Inside extends string> = Trimmed<Inside extends `${infer Before},${string}` ? Before : Inside>;

type Value<Inside extends string> =
  ValueName<Inside> extends 'count' ? number : Inside extends `${string},${string}` ? Date : string | number;

type PluralAt<Node, K extends string> = At<Node, `${K}_other`>;

/** The values that the text at a key needs, including those of its plural. */
type ValuesAt<Node, K extends string> = {
  [Inside in Placeholder<At<Node, K> | PluralAt<Node, K>> as ValueName<Inside>]: Value<Inside>;
} & ([PluralAt<Node, K>] extends [never] ? unknown : { count: number });

export type Values<N extends Namespace, P extends string, K extends string> = ValuesAt<At<Texts[N], P>, K>;

type TagIn<Text> = Text extends `${string}</${infer Name}>${infer Rest}` ? Name | TagIn<Rest> : never;

/** The tags in the text at a key, including those of its plural. */
export type Tag<N extends Namespace, P extends string, K extends string> = TagIn<
  At<At<Texts[N], P>, K> | PluralAt<At<Texts[N], P>, K>
>;

type Result<Found> = Found extends string ? string : Found;

type Arguments<Given> = [keyof Given] extends [never] ? [] : [values: Given];

/**
 * All keys that match a key with a variable part, such as `errors.${string}`. A key without any match does not compile.
 */
type Hits<AllKeys extends string, Built extends string> = Extract<AllKeys, Built>;
type Existing<AllKeys extends string, Built extends string> = Built &
  ([Hits<AllKeys, Built>] extends [never] ? never : unknown);

interface OptionalAnywhere {
  <N extends Namespace, const K extends string>(
    key: Existing<Key<N>, K>,
    options: { ns: N } & Values<N, '', Hits<Key<N>, K>>,
  ): string | undefined;
}

interface OptionalWithin<N extends Namespace, P extends string> extends OptionalAnywhere {
  <const K extends string>(
    key: Existing<Key<N, P>, K>,
    ...values: Arguments<Values<N, P, Hits<Key<N, P>, K>>>
  ): string | undefined;
}

/** Looks up texts of the namespace that each call names. Every `t` can do this. */
interface TranslateAnywhere {
  <N extends Namespace, K extends Key<N>>(
    key: K,
    options: { ns: N } & Values<N, '', K>,
  ): Result<At<Texts[N], K>>;

  /** For keys with a variable part: a missing key gives undefined and not its path. */
  optional: OptionalAnywhere;
}

/** Also looks up the texts of its own namespace, below its key prefix. */
export interface TranslateWithin<N extends Namespace, P extends string = ''> extends TranslateAnywhere {
  <K extends Key<N, P>>(key: K, ...values: Arguments<Values<N, P, K>>): Result<At<At<Texts[N], P>, K>>;
  optional: OptionalWithin<N, P>;
  readonly namespace: N;
  readonly keyPrefix: P;
}

/**
 * The type of `t` for functions outside components. Without a namespace, callers can pass any `t`, and each lookup
 * names its namespace: `t('anErrorOccurred', { ns: 'commons' })`.
 */
export type Translate<N extends Namespace = never> = [N] extends [never]
  ? TranslateAnywhere
  : TranslateWithin<N>;

export interface WithTranslation<N extends Namespace = never> {
  t: Translate<N>;
}
