/*
 * Previews the cost of a skip from amounts that the caller passes in, and sends the request when
 * the player submits. Show keeps the argument, because DoSkip later reads the stage, the skips and
 * the drinks from it. After success the result dialog opens, and only when that is closed does
 * this one close with true; the close button gives false.
 */
using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// Asks once more before a stage is skipped. True when it has been done and its results were seen.
public sealed class StairStageDetailOverlaySkipConfirmDialog : DialogBase<StairStageDetailOverlaySkipConfirmDialog, SkipDetailInformation, bool>
{
    const float DisabledAlpha = 0.7f;

    SkipDetailInformation information = null!;

    [Layout] readonly ChangePreviewText dailyTicketCount = null!, itemTicketCount = null!, drinkCount = null!;
    [Layout] readonly Group drinkPanel = null!;
    [Layout] readonly Text skipCount = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(DoSkip);
        closeButton.OnOneClick(() => Close(false));
    }

    public override void Show(SkipDetailInformation argument)
    {
        information = argument;
        dailyTicketCount.Show(argument.DailyTicketCount, argument.DailyTicketAfterCount);
        itemTicketCount.Show(argument.ItemTicketCount, argument.ItemTicketAfterCount);
        drinkCount.Show(argument.DrinkCount, argument.DrinkAfterCount);
        // Without drinks to use, the panel is only dimmed, and its amounts stay set.
        drinkPanel.Alpha = argument.DrinkUseCount > 0 ? 1 : DisabledAlpha;
        skipCount.Value = Localize.I.Format("MatchSkipConfirmDialogBody", argument.RequireAct, argument.SkipCount);
    }

    void DoSkip()
    {
        var task = new MatchSkipTask(information.StageId, information.SkipCount, information.DrinkUseCount);
        // An error opens a message and doesn't call Close, so this dialog gives no answer yet.
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => StairStageDetailOverlaySkipResultDialog.Ask(new(task.Result!, information.StairSceneArgument), _ =>
            {
                // Until now the old rank showed the rise.
                Player.User.Set(new() { user = task.Result!.user });
                // Comes after the user is set, so the caller that receives true already reads the
                // new data.
                Close(true);
            }),
            OnError = error => OkCancelDialog.OpenSimpleDialog(Localize.I.Get("Error"), error.errorMessage),
        });
    }
}
