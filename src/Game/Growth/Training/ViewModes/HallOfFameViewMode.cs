/*
 * Shows the hall of fame view for the girl on the training screen.
 */
namespace Quorvin.Scene.CharacterTraining;

public sealed class HallOfFameViewMode : BaseViewMode
{
    public override void OnEnter()
    {
        Context.commonTargetCharacterInformation.Active = false;
        // Set before the view is shown and reloaded, so that it doesn't work with an earlier girl.
        Context.hallOfFameView.TargetCharacterId = Context.targetPlayerCharacterId;
        Context.hallOfFameView.Object.Active = true;
        Context.hallOfFameView.ReloadView();
    }

    /// <summary>
    /// The other tabs share this panel, which OnEnter has hidden.
    /// </summary>
    public override void OnExit() => Context.commonTargetCharacterInformation.Active = true;

    public override void OnClickBackButton()
    {
        if (!Context.levelupSetupView.IsPlayingAnimation()) Leave("CharacterList", "MaterialCharacterList");
    }
}
