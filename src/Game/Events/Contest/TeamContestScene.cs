/*
 * Loads the contest anew and then leads the player to what fits its state. Open chooses between
 * leaving with a notice, the choice of a side, the result, and the battles. The last two go
 * through Initialize, which runs only after the battle request has succeeded. ForceChangeScene is
 * a separate way in, for a result that still has rewards to receive.
 */
using System.Collections;

namespace Quorvin.Scene;

/// Red against white: first the choice of a side, then the battles, and in the end the winners.
[TipsTag("match")]
[SceneManifest("TeamContest", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TeamContestScene : SceneBase<TeamContestScene>
{
    /// <summary>
    /// Preference key for the last game day on which a result was opened by force, stored as whole
    /// days since the Unix epoch.
    /// </summary>
    const string ForcedDayKey = "TeamContestForcedDay";

    [Layout] readonly TeamContestEntryView entryView = null!;
    [Layout] readonly Text evenDate = null!, lastUpdateDate = null!;
    [Layout] readonly TeamContestTotalProgressDisplay totalProgress = null!;
    [Layout] readonly SceneObject battles = null!, battleBase = null!, battle = null!, period = null!;
    [Layout] readonly Button informationButton = null!;

    /// Opens a result that the player hasn't seen, at most once a day.
    public static bool ForceChangeScene()
    {
        if (Player.TeamContest.Current is not { IsNotReceivedRewards: true }) return false;
        int today = (int)(TimeManager.ToGameDate(TimeManager.Now) - DateTime.UnixEpoch).TotalDays;
        if (Preferences.GetInt(ForcedDayKey) == today) return false;
        // The day is saved before the scene changes, so a player who leaves the result early isn't
        // sent back on the same day.
        Preferences.SetInt(ForcedDayKey, today);
        Preferences.Save();
        ChangeScene();
        return true;
    }

    protected override void OnCreated()
    {
        (entryView.Object.Active, battles.Active) = (false, false);
        informationButton.OnOneClick(() =>
            MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)(Player.TeamContest.Current?.MasterModel?.announcementId ?? 0)));
    }

    protected override void SceneStart()
    {
        // The contest may have ended since the home screen was loaded.
        NetworkManager.I.Connect(new(new TeamContestTask()) { OnSuccess = Open });
    }

    void Open()
    {
        if (Player.TeamContest.Current is not { } contest)
        {
            Leave("TeamContestOutsideEventDate");
            return;
        }
        period.Active = true;
        evenDate.Value = Localize.I.Format("TeamContestEventDateDetail", contest.EndAt);
        // The order of the checks matters. A contest that has ended but isn't aggregated yet comes
        // first, so nobody can choose a side or claim rewards in that state. Team 0 is tested only
        // after the offer to join, which leaves players without a side who can't take one now.
        if (contest is { InHolding: false, isAggregated: false }) Leave("TeamContestInAggregating");
        else if (contest.IsNotEntered) entryView.Show(contest);
        else if (contest.teamId == 0) Leave("TeamContestOutsideEventDate");
        else if (contest.IsNotReceivedRewards) Run(ShowResult(contest));
        else NetworkManager.I.Connect(new(new TeamContestBattleTask(contest.teamContestId))
        {
            OnSuccess = () => Initialize(contest), OnError = EventNotice.Show,
        });
    }

    static void Leave(string text) =>
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get($"{text}Title"), description = Localize.I.Get($"{text}Body"), cancelButton = null,
        }, _ => MyPageScene.ChangeScene());

    void Initialize(Model.TeamContest contest)
    {
        battles.Active = true;
        lastUpdateDate.Value = contest.ProgressEnabled ? Localize.I.Format("TeamContestLastUpdateTime", contest.TotalProgressUpdatedAt)
            : Localize.I.Format("TeamContestProgressDisclosureTime", contest.TotalProgressUpdateStartAt);
        totalProgress.Show(contest);
        // Old panels are cleared, so that a second call doesn't double them.
        battleBase.DestroyChildren();
        foreach (var (index, model) in (contest.ContestBattles ?? []).Index())
        {
            // The index still counts a skipped battle: if the second of three has no master row,
            // the panels are numbered 1 and 3.
            if (model.MasterModel == null) continue;
            var panel = battle.Copy<TeamContestBattleProgressDisplay>(battleBase);
            panel.Object.Active = true;
            panel.Show(index, model);
        }
    }

    // The rewards are claimed before the celebration begins.
    IEnumerator ShowResult(Model.TeamContest contest)
    {
        // The battles are requested together with the rewards, because Initialize shows them
        // before the winner is announced.
        var request = new TaskListInfo(new TeamContestRewardTask(contest.teamContestId), new TeamContestBattleTask(contest.teamContestId))
        {
            OnError = EventNotice.Show,
        };
        yield return NetworkManager.I.RequestSerialAsync(request);
        // Nothing is celebrated unless the requests succeeded.
        if (!request.Success) yield break;
        Initialize(contest);
        yield return TeamContestAggregateResultDialog.Ask(contest.CheckRedTeamLead());
        // The flag is set only after the episode has ended, and later visits then skip it. Without
        // a leading team there is no episode to play.
        if (!contest.WinEpisodeRead && contest.LeadTeam is { } winners)
        {
            yield return DirarorevMainScene.PlayOver(new() { File = winners.winScriptName, EnableSkipAll = true, PlaysOnce = true });
            contest.WinEpisodeRead = true;
        }
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("TeamContestRewardReceivedTitle"), description = Localize.I.Get("TeamContestRewardReceivedMessage"),
            okButton = OkCancelDialog.ButtonParameter.Close(), cancelButton = null,
        });
    }
}
