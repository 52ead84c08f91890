namespace Quorvin.Engine;

/// A sound of a cue sheet: a file, or a spoken line. A file with a length in frames is decoded while it plays.
sealed record Cue(string? File, int Length, string? Speaker, string? Text, Mood Mood, float Pitch = 1, float Volume = 1);
