/*
 * Splits a reward into points and a group of things, and hides whichever is empty, or the whole
 * object if both are.
 */
namespace Quorvin.SuccessCardGame.UI;

/// Points, with tokens of bonds and treasure boxes side by side below them.
public sealed class SuccessPrizes : Component
{
    [Layout] readonly CardScoreAnimationController points = null!;
    [Layout] readonly SceneObject things = null!;
    [Layout] readonly BondsEvidenceRewardIcon bondsEvidencePower = null!, bondsEvidenceSpeed = null!, bondsEvidenceTechnique = null!;
    [Layout] readonly TreasureBoxRewardIcon treasureBoxBronze = null!, treasureBoxSilver = null!, treasureBoxGold = null!;

    /// Hidden when there are none.
    public void Show(SuccessScore reward)
    {
        var (bonds, boxes) = (reward.BondsEvidence, reward.TreasureBox);
        points.Object.Active = reward.CardScore.Exists();
        points.SetAllScoreTextsToSameValue(reward.CardScore);
        things.Active = bonds.Exists() || boxes.Exists();
        // Reads back the two states set above, so it must come after them. A reward of one bronze
        // box hides the points but keeps the things and the whole object visible.
        Object.Active = points.Object.Active || things.Active;
        // The counts are passed on even when they are zero, so a second call replaces those of the
        // first.
        bondsEvidencePower.SetCount(bonds.Power);
        bondsEvidenceSpeed.SetCount(bonds.Speed);
        bondsEvidenceTechnique.SetCount(bonds.Technique);
        treasureBoxBronze.SetCount(boxes.Bronze);
        treasureBoxSilver.SetCount(boxes.Silver);
        treasureBoxGold.SetCount(boxes.Gold);
    }
}
