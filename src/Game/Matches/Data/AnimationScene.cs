namespace Quorvin.Match.Data;

/// The play that is shown for a whole half-inning.
public enum AnimationScene { None, HomeRun, Triple, Double, Single, Out, Score, Retire }
