namespace Quorvin.SuccessCardGame;

/// All that a training run earns.
public readonly record struct SuccessScore(SuccessCardScore CardScore, SuccessBondsEvidence BondsEvidence, SuccessTreasureBox TreasureBox)
{
    const int WorthOfEvidence = 140001;

    /// By this a run is graded.
    public int Total => CardScore.Sum
        + (int)((BondsEvidence.Power + BondsEvidence.Speed
            + BondsEvidence.Technique) * (Manager.Master.CommonEvaluationParameter.Get(WorthOfEvidence)?.value1 ?? 1));

    /// What these episodes bring together.
    public static SuccessScore Of(params IEnumerable<int> episodeIds) => episodeIds.SelectMany(Manager.Master.EpisodeReward.FindAllByEpisodeId)
        .Aggregate(default(SuccessScore), (sum, reward) => sum + new SuccessScore(reward.CardScoreReward, reward.BondsEvidence, new(reward)));

    public static SuccessScore operator +(SuccessScore a, SuccessScore b) =>
        new(a.CardScore + b.CardScore, a.BondsEvidence + b.BondsEvidence, a.TreasureBox + b.TreasureBox);
}
