using Quorvin.Model.Enum;
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame;

/// The treasure boxes by rank, and the ids of their rewards. The number of boxes is that of the ids.
public readonly struct SuccessTreasureBox(params EpisodeReward?[] rewards)
{
    readonly EpisodeReward[]? rewards = [.. rewards.OfType<EpisodeReward>().Where(reward => RankOf(reward) != TreasureRank.None)];

    public int Bronze => Count(TreasureRank.Bronze);
    public int Silver => Count(TreasureRank.Silver);
    public int Gold => Count(TreasureRank.Gold);
    public IReadOnlyList<int> RewardIds => [.. Rewards.Select(reward => reward.id)];

    EpisodeReward[] Rewards => rewards ?? [];

    public bool Exists() => Rewards.Length > 0;

    public static SuccessTreasureBox operator +(SuccessTreasureBox a, SuccessTreasureBox b) => new([.. a.Rewards, .. b.Rewards]);

    int Count(TreasureRank rank) => Rewards.Count(reward => RankOf(reward) == rank);

    static TreasureRank RankOf(EpisodeReward reward) => TreasureRankExtension.ToTreasureRank(reward.treasureRank);
}
