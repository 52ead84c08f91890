/*
 * Shows the skill view beside the common character information, and gives it the scene's
 * UpdateCharacterContext as a callback.
 */
namespace Quorvin.Scene.CharacterTraining;

public sealed class SkillViewMode : BaseViewMode
{
    protected override void Initialize() => Context.skillView.Initialize(Context.selectedCharacter, Context.trainingScene.UpdateCharacterContext);

    public override void OnEnter()
    {
        base.OnEnter();
        Context.trainingScene.ForgetNewTabs();
        Context.skillView.Object.Active = Context.commonTargetCharacterInformation.Active = true;
    }

    public override void OnClickBackButton()
    {
        // Back is ignored while the animation plays, so the view isn't left halfway.
        if (!Context.skillView.IsPlayingAnimation) Leave("CharacterList");
    }
}
