/** Steps and their buttons stay readable on tablets. */
export const MAX_STEP_WIDTH = 500;
