export interface VectorAnimationProps {
  /** A Lottie document. */
  source: object;
  /** How long it plays, in milliseconds; it plays once. */
  duration: number;
  /** Called once, when the first frame is there or can never be. */
  onReady: () => void;
}
