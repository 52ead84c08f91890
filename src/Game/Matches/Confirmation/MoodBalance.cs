using Quorvin.Match;

namespace Quorvin.Scene;

/// With whose mood a match begins. It would tell how strong a side is of which nobody knows it yet: then words stand there.
public sealed class MoodBalance : Component
{
    [Layout] readonly MatchConfirmationTeam own = null!, other = null!;
    [Layout] readonly Text ownShare = null!, otherShare = null!, caption = null!;
    [Layout] readonly Gauge balance = null!;
    [Layout] readonly SceneObject mood = null!, secret = null!;

    protected override void OnCreated() => Watch(() => (own.Mood, other.Mood), moods => Show(moods.Item1, moods.Item2));

    void Show(int own, int other)
    {
        mood.Active = own > 0 && other > 0;
        secret.Active = !mood.Active;
        if (!mood.Active) return;
        var shares = Momentum.SharesOf(own, other);
        (ownShare.Value, otherShare.Value) = ($"{shares.Own}", $"{shares.Rival}");
        caption.Key = Momentum.CaptionOf(shares.Own);
        balance.Value = (float)own / (own + other);
    }
}
