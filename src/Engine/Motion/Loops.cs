namespace Quorvin.Engine;

/// What a tween does in its next round: start again, run backwards, or continue from its end.
public enum Loops { Restart, Yoyo, Incremental }
