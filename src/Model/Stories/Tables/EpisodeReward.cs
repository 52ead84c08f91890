using Quorvin.Model.Enum;
using Quorvin.SuccessCardGame;

namespace Quorvin.Model.Master;

/// What a training run gets for an episode.
[MasterTable("episode_rewards")]
public class EpisodeReward : MasterRecord
{
    public int episodeId;
    public string rewardCategory = "";
    public int rewardId;
    public int amount;
    public int treasureRank;

    EpisodeRewardCategory Category => EpisodeRewardCategoryExtension.ToRewardCategory(rewardCategory);

    public SuccessCardScore CardScoreReward => Category switch
    {
        EpisodeRewardCategory.PowerPoint => new(amount, 0, 0),
        EpisodeRewardCategory.SpeedPoint => new(0, amount, 0),
        EpisodeRewardCategory.TechniquePoint => new(0, 0, amount),
        _ => default,
    };

    public SuccessBondsEvidence BondsEvidence => Category switch
    {
        EpisodeRewardCategory.PowerBondsEvidence => new(amount, 0, 0),
        EpisodeRewardCategory.SpeedBondsEvidence => new(0, amount, 0),
        EpisodeRewardCategory.TechniqueBondsEvidence => new(0, 0, amount),
        _ => default,
    };
}

public class MasterEpisodeRewardController : Table<EpisodeReward>
{
    RowIndex<int, EpisodeReward> Episodes => field ??= new(this, row => row.episodeId);

    public IReadOnlyList<EpisodeReward> FindAllByEpisodeId(int episodeId) => Episodes.All(episodeId);
}
