using Quorvin.Scripts.GameScripts.Scene.Match;

namespace Quorvin.Scene;

/// With whose mood a match begins. It would tell how strong a side is of which nobody knows it yet.
public sealed class MoodBalance : Component
{
    [Layout] readonly MatchConfirmationTeam own = null!, other = null!;
    [Layout] readonly Text ownShare = null!, otherShare = null!;

    protected override void OnCreated() => Watch(() => (own.Mood, other.Mood), moods => Show(moods.Item1, moods.Item2));

    void Show(int own, int other)
    {
        bool known = own > 0 && other > 0;
        string unknown = Localize.I.Get("MatchConfirmationMoodPointUnIdentifiedText");
        var shares = TideExtension.SharesOf(own, other);
        (ownShare.Value, otherShare.Value) = known ? ($"{shares.Own}", $"{shares.Rival}") : (unknown, unknown);
        Get<Gauge>()!.Value = known ? (float)own / (own + other) : 0.5f;
    }
}
