namespace Quorvin.Dialog;

/// The school has risen to a level. What there is for it waits among the presents; when it is told elsewhere, there is only the news.
public sealed class LeagueMatchPromotionRewardDialog : RewardDialog<LeagueMatchPromotionRewardDialog, LeagueMatchPromotionRewardDialog.Argument>
{
    public sealed record Argument(int Level, List<GiftableReward> Rewards, int Steps = 1);

    [Layout] readonly LeagueMatchLevelIconPresenter leagueLevelIconPresenter = null!;
    [Layout] readonly Text levelText = null!;
    [Layout] readonly SceneObject notice = null!, rewardPlace = null!;

    public override void Show(Argument argument)
    {
        leagueLevelIconPresenter.Present(argument.Level);
        string level = Localize.I.Get($"LeagueMatchLevel{argument.Level}");
        levelText.Value = argument.Steps > 1 ? Localize.I.Format("LeagueMatchLeap", argument.Steps, level) : level;
        notice.Active = rewardPlace.Active = argument.Rewards.Count > 0;
        rewards.Show(ItemSorter.SortLeagueMatchRewards([.. GiftableReward.Merge(argument.Rewards)]));
    }
}
