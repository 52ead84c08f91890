using Quorvin.Characters;

namespace Quorvin.Dialog;

/// The school has risen to a level. True takes what there is for it out of the presents. When it is told elsewhere, there is only the news.
public sealed class LeagueMatchPromotionRewardDialog : RewardDialog<LeagueMatchPromotionRewardDialog, LeagueMatchPromotionRewardDialog.Argument>
{
    public sealed record Argument(int Level, List<GiftableReward> Rewards, int Steps = 1);

    [Layout] readonly LeagueMatchLevelIconPresenter leagueLevelIconPresenter = null!;
    [Layout] readonly Text levelText = null!, newcomerWords = null!;
    [Layout] readonly SceneObject rewardPlace = null!, newcomer = null!;
    [Layout] readonly Portrait newcomerFigure = null!;

    protected override void Next() => Close(rewardPlace.Active);

    public override void Show(Argument argument)
    {
        leagueLevelIconPresenter.Present(argument.Level);
        string level = Localize.I.Get($"LeagueMatchLevel{argument.Level}");
        levelText.Value = argument.Steps > 1 ? Localize.I.Format("LeagueMatchLeap", level) : level;
        rewardPlace.Active = argument.Rewards.Count > 0;
        okButton.Object.Find<Text>("label").Value = Localize.I.Get(rewardPlace.Active ? "LeagueMatchPromotionOpen" : "Ok");
        rewards.Show(ItemSorter.SortLeagueMatchRewards([.. GiftableReward.Merge(argument.Rewards)]));
        ShowNewcomer(argument.Rewards.Find(reward => GiftableTypeHelper.IsCharacter(reward.giftableType)));
    }

    /// The captain who was beaten on the way up comes along.
    void ShowNewcomer(GiftableReward? reward)
    {
        var card = reward == null ? null : Master.Character.Get(reward.giftableId);
        newcomer.Active = card?.IsMaterial() == false;
        if (!newcomer.Active) return;
        newcomerFigure.Person = PersonIds.Of(card!.characterProfileId);
        newcomerWords.Value = Localize.I.Format("LeagueMatchPromotionNewcomer", card.GetCharacterProfile()?.FullName);
    }
}
