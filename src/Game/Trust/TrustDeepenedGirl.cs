using Quorvin.Characters;

namespace Quorvin.GUI;

/// One of those who trust the player more, and from which step to which.
public sealed class TrustDeepenedGirl : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text level = null!, rankText = null!;
    [Layout] readonly SceneObject newRank = null!;

    public void Show(int profile, (int Rank, int Level) before, (int Rank, int Level) now)
    {
        face.Person = PersonIds.Of(profile);
        newRank.Active = now.Rank > before.Rank;
        rankText.Value = $"{now.Rank}";
        string progress = $"{now.Level}/{Master.TrustGrowthCurve.StepsIn(profile, now.Rank)}";
        level.Value = newRank.Active ? progress : $"{before.Level} → {progress}";
    }
}
