/*
 * Prepares the skill acquisition view for the selected character. Every entry passes the character
 * again, so a selection changed since initialization still reaches the view; leaving only hides
 * the view's preview.
 */
namespace Quorvin.Scene.CharacterTraining;

public sealed class SkillAcquisitionViewMode : BaseViewMode
{
    protected override void Initialize() => Context.skillAcquisitionView.Initialize(Context.selectedCharacter);

    public override void OnEnter()
    {
        base.OnEnter();
        Context.trainingScene.ForgetNewTabs();
        Context.skillAcquisitionView.Object.Active = Context.commonTargetCharacterInformation.Active = true;
        Context.skillAcquisitionView.OnEnter(Context.selectedCharacter);
    }

    public override void OnExit() => Context.skillAcquisitionView.HidePreview();

    public override void OnClickBackButton() => Leave("CharacterList", "SuccessOrderComposition");
}
