/*
 * Lists the rewards of a contest in two rows, one for a win and one for a defeat. Fill serves
 * both: it copies the template icon into the given row and switches the copy on, so the template
 * itself can stay hidden.
 */
namespace Quorvin.Dialog;

/// The rewards for the player's side if it wins, and if it loses.
public sealed class TeamContestRewardDialog : DialogBase<TeamContestRewardDialog, Model.TeamContest>
{
    [Layout] readonly SceneObject winRewardsBase = null!, loseRewardsBase = null!, originGiftIconObj = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Model.TeamContest contest)
    {
        Fill(winRewardsBase, Master.TeamContestReward.GetWinRewardsByCurrentContest(contest));
        Fill(loseRewardsBase, Master.TeamContestReward.GetLoseRewardsByByCurrentContest(contest));
    }

    void Fill(SceneObject row, IEnumerable<Model.Master.TeamContestReward> rewards)
    {
        foreach (var reward in rewards)
        {
            var icon = originGiftIconObj.Copy<GiftableObjectIcon>(row);
            icon.Object.Active = true;
            icon.SetGiftItem(reward.giftableType, reward.giftableId, reward.quantity);
        }
    }
}
