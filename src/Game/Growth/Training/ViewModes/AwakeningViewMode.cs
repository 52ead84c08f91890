/*
 * Opens the awakening view and, once she has awakened, refreshes the screen and moves on to the
 * training tab.
 */
using Quorvin.Tutorial;

namespace Quorvin.Scene.CharacterTraining;

public sealed class AwakeningViewMode : BaseViewMode
{
    public override void OnEnter()
    {
        Context.awakeningView.Object.Active = true;
        Context.awakeningView.InitializeAwakeningView(Context.targetPlayerCharacterId, Context.awakeningMaterials, ShowAwakened);
        Context.commonTargetCharacterInformation.Active = true;
        // A confirmed awakening goes on at once, without the explanation.
        if (Context.awakens) Context.awakeningView.Resume();
        else Context.trainingScene.ShowAwakeningToUR(Context.selectedCharacter);
        // Cleared after use, or coming back to this tab would awaken her again.
        Context.awakens = false;
    }

    public override void OnExit() => Context.awakeningView.HidePreview();

    void ShowAwakened()
    {
        var scene = Context.trainingScene;
        // The next calls read the new record, so it is fetched first.
        scene.UpdateCharacter();
        scene.UpdateCharacterImage();
        scene.UpdateTabs();
        // The player has found the tab without the guide.
        TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation, true);
        if (Context.selectedCharacter.Rarity == RarityEnum.UR) TutorialData.SetTipsDisplayed(TutorialTipsType.OrivelleAwaking, true);
        // For a girl who is now UR, UpdateTabs has just removed the awakening tab, so the screen
        // can't stay here.
        scene.ChangeViewModeTab(CharacterTrainingScene.ViewModeTab.Levelup);
    }

    public override void OnClickBackButton()
    {
        if (!Context.awakeningView.IsAnimationPlaying) Leave("CharacterList");
    }
}
