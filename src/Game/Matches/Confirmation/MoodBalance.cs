using Quorvin.Match;

namespace Quorvin.Scene;

/// Shows which side begins with the better mood. If a team's strength is unknown, the mood would give it away, so only words are
/// shown.
public sealed class MoodBalance : Component
{
    const float HeightOfStrength = 70;

    [Layout] readonly MatchConfirmationTeam own = null!, other = null!;
    [Layout] readonly Text ownShare = null!, otherShare = null!, caption = null!;
    [Layout] readonly Gauge balance = null!;
    [Layout] readonly SceneObject mood = null!, secret = null!;

    protected override void OnCreated()
    {
        float height = Rect.Height;
        Watch(() => (Own: own.Mood, Other: other.Mood), moods =>
        {
            Show(moods.Own, moods.Other);
            Rect.Height = mood.Active || secret.Active ? height : HeightOfStrength;
        });
    }

    void Show(int own, int other)
    {
        var shares = Momentum.SharesOf(own, other);
        secret.Active = own == 0 || other == 0;
        mood.Active = !secret.Active && Preferences.HasKey(Match.Data.Game.MomentumKey);
        if (!mood.Active) return;
        caption.Key = shares.Own == shares.Rival ? "MatchConfirmationMomentumEven" : "MatchConfirmationMomentumCaption";
        (ownShare.Value, otherShare.Value) = ($"{shares.Own}", $"{shares.Rival}");
        balance.Value = (float)own / (own + other);
    }
}
