/*
 * Interprets a reward row whose category is plain text. Depending on that text, the amount becomes
 * card points, bonds evidence or the contents of a treasure box. The controller finds the rows of
 * an episode, which can have several.
 */
using Quorvin.Model.Enum;
using Quorvin.SuccessCardGame;

namespace Quorvin.Model.Master;

/// The reward for an episode in a training run.
[MasterTable("episode_rewards")]
public class EpisodeReward : MasterRecord
{
    public int episodeId;
    public string rewardCategory = "";
    public int rewardId;
    public int amount;
    public int treasureRank;

    EpisodeRewardCategory Category => EpisodeRewardCategoryExtension.ToRewardCategory(rewardCategory);

    /// <summary>
    /// The arguments are in the order power, speed, technique: SpeedPoint with an amount of 30
    /// gives (0, 30, 0). Other categories give zero points.
    /// </summary>
    public SuccessCardScore CardScoreReward => Category switch
    {
        EpisodeRewardCategory.PowerPoint => new(amount, 0, 0),
        EpisodeRewardCategory.SpeedPoint => new(0, amount, 0),
        EpisodeRewardCategory.TechniquePoint => new(0, 0, amount),
        _ => default,
    };

    /// <summary>
    /// Uses the same order as CardScoreReward. A category belongs to one of the two at most, so a
    /// row never fills both.
    /// </summary>
    public SuccessBondsEvidence BondsEvidence => Category switch
    {
        EpisodeRewardCategory.PowerBondsEvidence => new(amount, 0, 0),
        EpisodeRewardCategory.SpeedBondsEvidence => new(0, amount, 0),
        EpisodeRewardCategory.TechniqueBondsEvidence => new(0, 0, amount),
        _ => default,
    };

    /// The contents of the treasure box, in the same format as other rewards.
    public string GiftableType => System.Enum.TryParse<PointResourceType>(rewardCategory, out _) ? $"PointResource::{rewardCategory}"
        : System.Enum.TryParse<ItemType>(rewardCategory, out _) ? $"Item::{rewardCategory}" : rewardCategory;

    /// <summary>
    /// Decides whether AmountAt scales the amount. An amount of 25 at 150 percent becomes 37 by
    /// integer division; an amount of 1 or less stays as it is.
    /// </summary>
    public bool IsBudget => rewardCategory == $"{PointResourceType.ClubBudget}";

    /// A better grade brings more club budget.
    public int AmountAt(int clubBudgetPercentage) => IsBudget && amount > 1 ? amount * Math.Max(0, clubBudgetPercentage) / 100 : amount;
}

public class MasterEpisodeRewardController : Table<EpisodeReward>
{
    /// <summary>
    /// Built at the first lookup and then reused.
    /// </summary>
    RowIndex<int, EpisodeReward> Episodes => field ??= new(this, row => row.episodeId);

    public IReadOnlyList<EpisodeReward> FindAllByEpisodeId(int episodeId) => Episodes.All(episodeId);
}
