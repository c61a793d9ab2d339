type Prefixed<Prefix extends string, Members> = {
  [Name in keyof Members & string as `${Prefix}_${Name}`]: Members[Name];
};

/** Puts a prefix before the members' names: with "from", `city` becomes `from_city`. */
export function addPrefix<Prefix extends string, Members extends object>(prefix: Prefix, members: Members) {
  const entries = Object.entries(members).map(([name, value]) => [`${prefix}_${name}`, value]);
  return Object.fromEntries(entries) as Prefixed<Prefix, Members>;
}
