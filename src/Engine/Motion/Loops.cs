namespace Quorvin.Engine;

/// What a tween does in its next round: start again, run back, or go on from where it has come to.
public enum Loops { Restart, Yoyo, Incremental }
