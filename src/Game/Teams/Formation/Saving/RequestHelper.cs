using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.Helper;

/// What the line-up's screen asks of the server.
public static class RequestHelper
{
    /// The server doesn't take the line-up: the player can go on with it.
    static readonly List<Reason> HandlingErrorCodesForSaveOrder =
    [
        Reason.BadLineUp, Reason.TwiceInLineUp, Reason.CannotPlayThere, Reason.CannotPlayTogether, Reason.AwayFromLineUp,
    ];

    /// Steps that fetch the team. What it has earned by now is released at once.
    public static IEnumerator RequestSceneInit(Action<bool> result)
    {
        var request = new TaskListInfo(new UserTask(), new OrderTask());
        yield return NetworkManager.I.RequestParallelAsync(request);
        if (request.Success && ReleaseRequestHelper.GetReleaseTasks(Player.Team.GetTeamCharacters()) is { Count: > 0 } releases)
        {
            request = new(releases);
            yield return NetworkManager.I.RequestSerialAsync(request);
        }
        result(request.Success);
    }

    /// Stores it if nine can start, or says what is missing.
    public static void Save(LineUpDraft draft, Action saved)
    {
        var starters = draft.EditingOrder.GetStartingMembers();
        if (FormationValidator.IsValidStartingMembers(starters) && FormationValidator.IsValidPitcherInStartingMember(starters))
            SceneManager.I.CurrentScene!.Run(RequestSaveOrder(draft, isSaved =>
            {
                if (isSaved) saved();
            }));
        else ErrorDialogHelper.OpenSaveErrorNotFillErrorDialog();
    }

    /// Steps that store the line-up being edited. Then nothing is left to save; a refused one stays as it is.
    public static IEnumerator RequestSaveOrder(LineUpDraft draft, Action<bool> result)
    {
        var order = SupplementalAutoFill.FillPitcherTurn(draft.EditingOrder.GetValidTeamCharacters());
        List<ApiTask> tasks = [new OrderSaveTask(order, draft.EditingCaptainId), .. ReleaseRequestHelper.GetReleaseTasks(order)];
        yield return NetworkManager.I.RequestSerialAsync(new(tasks)
        {
            OnSuccess = () =>
            {
                draft.ReplaceNewOrder(Player.Team.GetTeamCharacters(), Player.Team.Data!.order!.CaptainId);
                result(true);
            },
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodesForSaveOrder, () => result(false)),
        });
    }
}
