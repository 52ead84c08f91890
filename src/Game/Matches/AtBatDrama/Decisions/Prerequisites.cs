namespace Quorvin.Match.AtBatDrama;

/// What is known of a moment that hasn't come yet.
public sealed record Prerequisites(IReadOnlySet<Inning>? playedDramaInnings = null, Inning? currentInning = null);
