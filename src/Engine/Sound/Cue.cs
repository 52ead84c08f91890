namespace Quorvin.Engine;

/// A sound of a cue sheet: a file, or a line that somebody says.
sealed record Cue(string? File, string? Speaker, string? Text, Mood Mood, float Pitch = 1, float Volume = 1);
