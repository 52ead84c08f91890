/*
 * Draws one girl of TrustDeepenedDialog with her face, name and rank, and one line for what she
 * gained. Show derives it from her Growth, and a new rank goes before new levels, and those before
 * a new skill.
 */
using Quorvin.Characters;

namespace Quorvin.GUI;

/// One of those who trust the player more, or have learned something by it.
public sealed class TrustDeepenedGirl : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text firstName = null!, level = null!, rankText = null!;
    [Layout] readonly SceneObject newRank = null!, newSkill = null!;

    public void Show(TrustDeepenedDialog.Growth growth)
    {
        var (before, now) = (growth.Before, growth.Now);
        // The steps of the present rank fit both sides of the level text, because a risen rank
        // gets another text.
        int steps = Master.TrustGrowthCurve.StepsIn(growth.Profile, now.Rank);
        face.Person = PersonIds.Of(growth.Profile);
        firstName.Value = Master.CharacterProfile.Get(growth.Profile)?.firstName ?? "";
        newRank.Active = now.Rank > before.Rank;
        newSkill.Active = growth.HasLearned;
        rankText.Value = $"{now.Rank}";
        // From (2, 1) to (2, 3) in a rank of 5 steps this reads 1/5→3/5.
        level.Value = newRank.Active ? Localize.I.Format("TrustRankReached", now.Rank)
            : growth.HasDeepened ? $"{before.Level}/{steps}→{now.Level}/{steps}" : Localize.I.Get("TrustNewSkill");
    }
}
