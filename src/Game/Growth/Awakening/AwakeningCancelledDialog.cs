using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Dialog;

/// A girl who becomes the rarest begins anew, so somebody steps in for her in the line-up first. The player has agreed to both with one answer.
public sealed class AwakeningCancelledDialog : DialogBase<AwakeningCancelledDialog, ulong>
{
    [Layout] readonly CardFace standIn = null!;
    [Layout] readonly Text words = null!, beginsAnew = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    ulong leaving;

    /// With the girl who steps in. Without one the player has to choose.
    LineUpDraft? lineUp;

    public override void Show(ulong argument)
    {
        leaving = argument;
        var girl = StandIn.For(leaving, out var changed);
        lineUp = girl != null ? changed : null;
        standIn.Object.Active = girl != null;
        if (girl != null) standIn.Show(girl.CharacterMaster!);
        string? name = Player.Character.GetCharacterById(leaving)?.ProfileMaster?.CardName;
        beginsAnew.Value = Localize.I.Format("AwakeningBeginsAnew", name);
        words.Value = girl != null ? Localize.I.Format("AwakeningStandIn", girl.ProfileMaster?.FullName, name) : Localize.I.Get("AwakeningChooseStandIn");
    }

    public override void Load()
    {
        submitButton.OnOneClick(() =>
        {
            var training = CharacterTrainingScene.CurrentInstance;
            if (lineUp != null) training?.Run(RequestHelper.RequestSaveOrder(lineUp, saved =>
            {
                if (saved) training.Awaken();
            }));
            else
            {
                training?.AwakenOnReturn();
                OrderFormationScene.ChangeScene(new() { leavingId = leaving });
            }
            Close();
        });
        cancelButton.OnOneClick(Close);
    }
}
