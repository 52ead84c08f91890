using Quorvin.Characters;

namespace Quorvin.GUI;

/// One of those who trust the player more, and from which step to which.
public sealed class TrustDeepenedGirl : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text level = null!;

    public void Show(int profile, int before, int now)
    {
        face.Person = PersonIds.Of(profile);
        level.Value = $"{before} → {now}/{Master.TrustGrowthCurve.StepsIn(profile, Player.CharacterProfiles.GetOrCreateByProfileId(profile).trustRank)}";
    }
}
