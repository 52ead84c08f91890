namespace Quorvin.Engine;

/// The words of a cue that somebody says.
public sealed record CueText(string Text, Mood Mood);
