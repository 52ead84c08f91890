/*
 * Offers three ways into the contest, red, white or by lot, and asks for confirmation before each.
 * All of them end in Entry, which sends the team id and reloads the contest scene on success, so
 * that it opens with the side taken. Show must run first, because the handlers use the contest it
 * stores.
 */
namespace Quorvin.Scene;

/// The choice between red and white. Players who can't decide can draw lots.
public sealed class TeamContestEntryView : Component
{
    [Layout] readonly Button redJoinButton = null!, whiteJoinButton = null!, randomJoinButton = null!;

    Model.TeamContest? contest;

    protected override void OnCreated()
    {
        redJoinButton.OnOneClick(() => Confirm(red: true));
        whiteJoinButton.OnOneClick(() => Confirm(red: false));
        randomJoinButton.OnOneClick(() => OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("TeamContestRandomEntryDialogTitle"), description = Localize.I.Get("TeamContestRandomEntryDialogDescription"),
            okButton = OkCancelDialog.ButtonParameter.Ok(Localize.I.Get("TeamContestRandomEntryConfirmButton")) with
            {
                color = OkCancelDialog.ButtonColor.Yellow,
            },
            cancelButton = OkCancelDialog.ButtonParameter.Close(),
        }, yes => { if (yes) Entry(Model.TeamContest.RandomEntryTeamId); }));
    }

    public void Show(Model.TeamContest contest)
    {
        this.contest = contest;
        Object.Active = true;
        EventGuide.TellOnce("contestGuide");
    }

    void Confirm(bool red) => TeamContestEntryDialog.Ask(red, yes =>
    {
        if (yes) Entry((red ? contest!.MasterModel?.RedTeam : contest!.MasterModel?.WhiteTeam)?.id ?? Model.TeamContest.RandomEntryTeamId);
    });

    void Entry(int teamId)
    {
        // The view can stay open past the end of the contest, so the period is checked at the
        // moment of joining.
        if (!contest!.InHolding)
        {
            EventNotice.Show();
            return;
        }
        var request = new TeamContestEntryTask(contest.teamContestId, teamId);
        NetworkManager.I.Connect(new(request)
        {
            OnError = EventNotice.Show,
            OnSuccess = () =>
            {
                // Logs the id that the finished request holds, not the one passed to Entry.
                CrashService.LogEvent("TeamContestJoin", "Joined", $"{request.EntryTeamId}");
                TeamContestScene.ChangeScene();
            },
        });
    }
}
