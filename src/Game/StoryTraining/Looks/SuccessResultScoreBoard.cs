/*
 * Writes the points and the bonds of a score into six texts, split by power, speed and technique.
 */
using Quorvin.SuccessCardGame;

namespace Quorvin.GUI;

/// The points and bonds of a run in numbers.
public sealed class SuccessResultScoreBoard : Component
{
    [Layout] readonly Text powerText = null!, speedText = null!, techniqueText = null!;
    [Layout] readonly Text powerBondsText = null!, speedBondsText = null!, techniqueBondsText = null!;

    /// <summary>
    /// Overwrites all six texts in one call, so nothing of an earlier score remains and a zero
    /// appears as "0".
    /// </summary>
    public void SetScore(SuccessScore score)
    {
        (powerText.Value, speedText.Value, techniqueText.Value) = ($"{score.CardScore.Power}", $"{score.CardScore.Speed}", $"{score.CardScore.Technique}");
        (powerBondsText.Value, speedBondsText.Value, techniqueBondsText.Value) =
            ($"{score.BondsEvidence.Power}", $"{score.BondsEvidence.Speed}", $"{score.BondsEvidence.Technique}");
    }
}
