namespace Quorvin.Match.Data;

/// What the at-bat shows that stands for a half-inning.
public enum AnimationScene { None, HomeRun, Triple, Double, Single, Out, Score, Retire }
