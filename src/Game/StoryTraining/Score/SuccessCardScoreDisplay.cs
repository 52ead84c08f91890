/*
 * Writes three kinds of results into the same three texts, in a fixed order: power or bronze,
 * speed or silver, technique or gold.
 */
namespace Quorvin.SuccessCardGame.UI;

/// Three numbers side by side: practice points, tokens of bonds, or treasure boxes.
public sealed class SuccessCardScoreDisplay : Component
{
    [Layout] readonly Text pointPowerOrBronzeBox = null!, pointSpeedOrSilverBox = null!, pointTechniqueOrGoldBox = null!;

    public void UpdateToSuccessCardScore(SuccessCardScore score) => Show(score.Power, score.Speed, score.Technique);
    public void UpdateToSuccessBondsEvidence(SuccessBondsEvidence evidence) => Show(evidence.Power, evidence.Speed, evidence.Technique);
    public void UpdateToTreasureBox(SuccessTreasureBox box) => Show(box.Bronze, box.Silver, box.Gold);

    /// <summary>
    /// Reads exactly the first three numbers; with fewer, the index would throw.
    /// </summary>
    void Show(params ReadOnlySpan<int> numbers) =>
        (pointPowerOrBronzeBox.Value, pointSpeedOrSilverBox.Value, pointTechniqueOrGoldBox.Value) = ($"{numbers[0]}", $"{numbers[1]}", $"{numbers[2]}");
}
