/*
 * Ties together the list, the details and the score while the player chooses active circles. Enter
 * prepares the list, Reload redraws all three parts from the draft, and the button sends the draft
 * to the server. Exit resets the draft's order whichever way the view is left.
 */
using Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

namespace Quorvin.Scene.OrderFormation.UI;

/// Selects the circles of friends that are active. Without a confirmation, the previous ones are restored.
public sealed class BuddyAchievementDetailView : Component, IOrderFormationView
{
    [Layout] readonly BuddyAchievementInfoView infoView = null!;
    [Layout] readonly BuddyAchievementListView listView = null!;
    [Layout] readonly ScoreWithArrow evaluationView = null!;
    [Layout] readonly Button submitButton = null!;

    protected override void OnCreated() =>
        submitButton.OnOneClick(() => Run(NetworkManager.I.RequestSerialAsync(
            new(new BuddyAchievementSetTask(this.Draft.BuddyAchievementOrder.BuddyAchievements))
            {
                OnSuccess = () =>
                {
                    // The view is left only on success; after an error it stays open with the
                    // choice intact.
                    this.LineUpScreen?.ChangePrevView();
                    this.LineUpScreen?.CelebrateRank();
                },
                OnError = error => NetworkManager.ShowApiErrorDialog(error),
            })));

    public void Enter()
    {
        Get<ViewMovingController>()!.Enter();
        // Sorts the circles for this visit; Reload afterwards keeps that order.
        listView.Init();
    }

    public void Exit()
    {
        this.Draft.BuddyAchievementOrder.Init();
        Get<ViewMovingController>()!.Exit();
    }

    public void Reload()
    {
        listView.Reload();
        infoView.Reload();
        evaluationView.Set(this.Draft.OriginStrength.Score.BuddyAchievementSkillScore, this.Draft.EditingStrength.Score.BuddyAchievementSkillScore);
    }
}
