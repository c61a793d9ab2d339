/** The screens before sign-in. None of them takes parameters. */
export type AuthenticationRoutes = {
  SignIn: undefined;
  RegisterStack: undefined;
  ResetPassword: undefined;
};
