namespace Quorvin.Scene;

/// With whose mood a match begins.
public sealed class MoodBalance : Component
{
    [Layout] readonly MatchConfirmationTeam own = null!, other = null!;

    protected override void OnCreated() => Watch(() => (own.Mood, other.Mood), moods =>
        Get<Gauge>()!.Value = moods.Item1 > 0 && moods.Item2 > 0 ? (float)moods.Item1 / (moods.Item1 + moods.Item2) : 0.5f);
}
