using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Dialog;

/// A girl who becomes UR starts again at level 1, so another girl replaces her in the line-up first. The player confirms both with one answer.
public sealed class AwakeningCancelledDialog : DialogBase<AwakeningCancelledDialog, ulong>
{
    [Layout] readonly CardFace card = null!;
    [Layout] readonly CharacterListItem standIn = null!;
    [Layout] readonly Text words = null!, gain = null!, climb = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    ulong leaving;

    /// The line-up with the replacement. Null when the player has to choose one.
    LineUpDraft? lineUp;

    public override void Show(ulong argument)
    {
        leaving = argument;
        var girl = StandIn.For(leaving, out var changed);
        // The draft counts only together with a girl, so null here means that the player must
        // choose.
        lineUp = girl != null ? changed : null;
        standIn.Object.Active = girl != null;
        if (girl != null) standIn.SetCharacter(girl, skinOn: true);
        // The girl must be owned and have a next awakening; Show doesn't check either.
        var awakening = Player.Character.GetCharacterById(leaving)!;
        card.Show(awakening, isHallOfFame: false);
        var step = awakening.GetAwakening()!;
        var after = awakening.Awakened(Master.Character.Get(step.resultCharacterId)!);
        (gain.Value, climb.Value) = (NewBeginning.Gain(after), NewBeginning.Climb(awakening, after, step.clubBudgetRequirement));
        words.Value = girl != null ? Localize.I.Format("AwakeningStandIn", girl.ProfileMaster?.FullName) : Localize.I.Get("AwakeningChooseStandIn");
    }

    public override void Load()
    {
        submitButton.OnOneClick(() =>
        {
            var training = CharacterTrainingScene.CurrentInstance;
            if (lineUp != null)
            {
                FormerPlace.Note(leaving, lineUp);
                training?.Run(RequestHelper.RequestSaveOrder(lineUp, saved =>
                {
                    // The awakening waits for the saved line-up, because AwakeningView.Resume does
                    // nothing while she is still in it.
                    if (saved) training.Awaken();
                }));
            }
            else
            {
                training?.AwakenOnReturn();
                OrderFormationScene.ChangeScene(new() { leavingId = leaving });
            }
            // Closes without waiting for the save; the callback above uses only the local
            // training.
            Close();
        });
        cancelButton.OnOneClick(Close);
    }
}
