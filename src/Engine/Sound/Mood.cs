namespace Quorvin.Engine;

/// How a line is spoken.
public enum Mood { Calm, Happy, Sad, Serious, Surprised, Shy }
