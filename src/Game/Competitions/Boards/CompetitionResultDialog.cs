/*
 * Shows the final status of a tournament with the leading schools of the country. Show sends all
 * tasks in one connection, and Fill runs when they succeed. Until SecondsToSee have passed after
 * that, neither the button nor the back key closes the dialog.
 */
using Quorvin.Scene.Competition;

namespace Quorvin.Dialog;

/// How the tournament has ended for the school, and who leads the country. The player has to see it to the end.
public sealed class CompetitionResultDialog : DialogBase<CompetitionResultDialog, Competition>
{
    const float SecondsToSee = 2;

    [Layout] readonly StatusDisplayOnResult statusDisplay = null!;
    [Layout] readonly List<CompetitionResultRankingItem> topRankerResults = [];
    [Layout] readonly SceneObject seen = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(Close);
        seen.Active = BackKeyEnable = okButton.Interactable = false;
    }

    public override void Show(Competition competition)
    {
        // A tournament that isn't aggregated yet, or has no status, closes the dialog before
        // anything is requested.
        if (competition is not { IsAggregated: true, Status: { } status })
        {
            Close();
            return;
        }
        var ranking = new CompetitionRankingTask(competition.Id, CompetitionRankingType.National, 0);
        List<ApiTask> tasks = [ranking, new CompetitionResultRewardTask(competition.Id)];
        // Inserted at the front, so the order becomes promotion, items, user, ranking, reward:
        // items and user are asked for after the promotion.
        if (status.HasUnreceivedClassUpRewards) tasks.InsertRange(0, [new CompetitionClassPromotionTask(competition.Id), new ItemsTask(), new UserTask()]);
        NetworkManager.I.Connect(new(tasks) { OnSuccess = () => Fill(competition, ranking.RankingResponse!.topUsers) });
    }

    void Fill(Competition competition, List<CompetitionRankUser> top)
    {
        statusDisplay.SetStatus(competition);
        topRankerResults.Fill(top, (row, school) => row.SetRankUser(school));
        seen.Active = true;
        // The time runs from the moment the results are visible, so a slow connection doesn't use
        // it up.
        After(SecondsToSee, () => BackKeyEnable = okButton.Interactable = true);
    }
}
