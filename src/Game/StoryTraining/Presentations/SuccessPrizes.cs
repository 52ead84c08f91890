namespace Quorvin.SuccessCardGame.UI;

/// Tokens of bonds and treasure boxes, side by side.
public sealed class SuccessPrizes : Component
{
    [Layout] readonly BondsEvidenceRewardIcon bondsEvidencePower = null!, bondsEvidenceSpeed = null!, bondsEvidenceTechnique = null!;
    [Layout] readonly TreasureBoxRewardIcon treasureBoxBronze = null!, treasureBoxSilver = null!, treasureBoxGold = null!;

    /// Stays away when there are none.
    public void Show(SuccessScore reward)
    {
        var (bonds, boxes) = (reward.BondsEvidence, reward.TreasureBox);
        Object.Active = bonds.Exists() || boxes.Exists();
        bondsEvidencePower.SetCount(bonds.Power);
        bondsEvidenceSpeed.SetCount(bonds.Speed);
        bondsEvidenceTechnique.SetCount(bonds.Technique);
        treasureBoxBronze.SetCount(boxes.Bronze);
        treasureBoxSilver.SetCount(boxes.Silver);
        treasureBoxGold.SetCount(boxes.Gold);
    }
}
