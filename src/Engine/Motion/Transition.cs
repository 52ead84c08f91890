namespace Quorvin.Engine;

/// A way from one state, or from all, to another. Without a value it opens when a trigger is set.
sealed record Transition(string Parameter, int? Value, string? From, string To);
