/*
 * Sums up points, bond evidence and treasure boxes as one value. Of starts from the default and
 * adds reward by reward, so no episodes give an empty score. Treasure boxes don't count towards
 * Total.
 */
namespace Quorvin.SuccessCardGame;

/// Everything that a training run earns.
public readonly record struct SuccessScore(SuccessCardScore CardScore, SuccessBondsEvidence BondsEvidence, SuccessTreasureBox TreasureBox)
{
    /// <summary>
    /// The id of the parameter row whose value1 is the worth of one evidence. Without that row, it
    /// is worth 1.
    /// </summary>
    const int WorthOfEvidence = 140001;

    /// The total that determines the grade.
    public int Total => CardScore.Sum
        + (int)((BondsEvidence.Power + BondsEvidence.Speed
            + BondsEvidence.Technique) * (Manager.Master.CommonEvaluationParameter.Get(WorthOfEvidence)?.value1 ?? 1));

    /// The rewards of all these episodes.
    public static SuccessScore Of(params IEnumerable<int> episodeIds) => episodeIds.SelectMany(Manager.Master.EpisodeReward.FindAllByEpisodeId)
        .Aggregate(default(SuccessScore), (sum, reward) => sum + new SuccessScore(reward.CardScoreReward, reward.BondsEvidence, new(reward)));

    public static SuccessScore operator +(SuccessScore a, SuccessScore b) =>
        new(a.CardScore + b.CardScore, a.BondsEvidence + b.BondsEvidence, a.TreasureBox + b.TreasureBox);
}
