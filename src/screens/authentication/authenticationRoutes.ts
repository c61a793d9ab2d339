/** The signed-out screens; none of them takes parameters. */
export type AuthenticationRoutes = {
  SignIn: undefined;
  RegisterStack: undefined;
  ResetPassword: undefined;
};
