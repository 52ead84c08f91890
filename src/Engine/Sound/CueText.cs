namespace Quorvin.Engine;

/// The text of a spoken cue.
public sealed record CueText(string Text, Mood Mood);
