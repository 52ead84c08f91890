using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// The points of a run in the format for saving. Treasure boxes are identified by their rewards.
public class SerializableSuccessScore
{
    public int scorePower;
    public int scoreSpeed;
    public int scoreTechnique;
    public int bondsPower;
    public int bondsSpeed;
    public int bondsTechnique;
    public int[] rewardIds = [];

    public SerializableSuccessScore() { }

    public SerializableSuccessScore(SuccessScore score)
    {
        (scorePower, scoreSpeed, scoreTechnique) = score.CardScore;
        (bondsPower, bondsSpeed, bondsTechnique) = score.BondsEvidence;
        rewardIds = [.. score.TreasureBox.RewardIds];
    }

    public SuccessScore GetScore() =>
        new(new(scorePower, scoreSpeed, scoreTechnique), new(bondsPower, bondsSpeed, bondsTechnique),
            new([.. rewardIds.Select(Manager.Master.EpisodeReward.Get)]));
}
