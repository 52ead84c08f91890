namespace Quorvin.Dialog;

/// What there is for a set, a day, a rate or a boss, or on reaching a level.
public sealed class LeagueMatchRewardDialog : RewardDialog<LeagueMatchRewardDialog, LeagueMatchRewardDialog.Argument>
{
    public enum LeagueMatchRewardType { Participation, RateGained, BackBossWinning, Promotion }

    /// <param name="description">Instead of the usual words below the rewards.</param>
    public sealed record Argument(LeagueMatchRewardType type, List<GiftableReward> rewards, string? description = null);

    [Layout] readonly Text titleText = null!, notice = null!;

    public override void Show(Argument argument)
    {
        titleText.Value = Localize.I.Get($"LeagueMatchRewardTitle{argument.type}");
        okButton.Object.Find<Text>("label").Value = Localize.I.Get(argument.type == LeagueMatchRewardType.Promotion ? "MissionReceive" : "Ok");
        notice.Value = argument.description ?? Localize.I.Get($"LeagueMatchRewardWords{argument.type}");
        Reveal(ItemSorter.SortLeagueMatchRewards([.. GiftableReward.Merge(argument.rewards)]));
    }
}
