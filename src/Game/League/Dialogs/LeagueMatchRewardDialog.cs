namespace Quorvin.Dialog;

/// Shows the rewards for a set, a day, a rate, a boss or a new level.
public sealed class LeagueMatchRewardDialog : RewardDialog<LeagueMatchRewardDialog, LeagueMatchRewardDialog.Argument>
{
    public enum LeagueMatchRewardType { Participation, RateGained, BackBossWinning, Promotion }

    /// <param name="description">Replaces the default text below the rewards.</param>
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
