using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.Helper;

/// The requests of the line-up screen.
public static class RequestHelper
{
    /// After these refusals, the player can continue to edit the line-up.
    static readonly List<Reason> HandlingErrorCodesForSaveOrder =
    [
        Reason.BadLineUp, Reason.TwiceInLineUp, Reason.CannotPlayThere, Reason.CannotPlayTogether, Reason.AwayFromLineUp,
    ];

    /// Loads the team, and unlocks everything that it has earned.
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

    /// Saves the line-up if there are nine starters, or shows what is missing.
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

    /// Saves the edited line-up. If the server refuses it, it stays unsaved.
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
