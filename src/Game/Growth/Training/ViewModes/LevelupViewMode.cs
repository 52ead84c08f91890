/*
 * Connects the level-up view with the shared context. Entering hands over the girl and the
 * selected materials, loads missing material data and starts a guide if one is due. When the
 * level-up animation ends, ShowResult fetches her new record, empties the selection and opens the
 * result dialog. Closing that dialog sends her to OnCloseResultDialog, on which the scene updates
 * its tabs.
 */
using System.Collections;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene.CharacterTraining;

/// Raises her level by using up materials.
public sealed class LevelupViewMode : BaseViewMode
{
    readonly Subject<Model.Character> onCloseResultDialog = new();

    public Observable<Model.Character> OnCloseResultDialog => onCloseResultDialog;

    LevelupSetupView View => Context.levelupSetupView;

    /// <summary>
    /// Runs once through the base class, so entering the tab again doesn't register the callback
    /// again.
    /// </summary>
    protected override void Initialize() => View.SetLevelupAnimationFinishCallback(beginning =>
    {
        ShowResult(beginning);
        AudioManager.I.ResumeBgm();
    });

    public override void OnEnter()
    {
        base.OnEnter();
        Context.commonTargetCharacterInformation.Active = true;
        Reload();
        Context.trainingScene.Run(Guide());
    }

    // After an awakening, its result still covers the screen. A player who comes with a card for her wants to use it first.
    IEnumerator Guide()
    {
        while (DialogManager.FrontDialog != null) yield return null;
        // Explains the new tabs only if she can still gain levels and no girls are selected as
        // material. Otherwise the guide to UR gets its turn, and it checks its own conditions.
        if (CharacterTrainingScene.HasNewTabs && !Context.selectedCharacter.IsMaxLevel() && Context.stuffCharacterIds.Count == 0) Explain();
        else ShowWayToUR();
    }

    void ShowWayToUR() => Context.trainingScene.ShowURAwakeningTutorial(Context.selectedCharacter);

    public override void OnExit() => View.HidePreview();

    void Reload()
    {
        HandOver();
        // The view is reloaded at once if the materials are valid, or else when they have been
        // fetched.
        if (Player.MaterialCharacter.IsValid()) View.Reload();
        else LevelupSetupView.UpdatePossessionMaterials(View.Reload);
        View.Object.Active = true;
        View.SetMaterialTabMode(Context.levelupSelectTabMode);
        if (Context.proposes) View.Propose();
        // Coming back to the tab must not replace what the player has selected since.
        Context.proposes = false;
    }

    /// <summary>
    /// Passes the lists themselves, not copies, so view and context change the same selection.
    /// </summary>
    void HandOver() => (View.TargetCharacterId, View.StuffCharacterId, View.SelectedMaterials) =
        (Context.targetPlayerCharacterId, Context.stuffCharacterIds, Context.selectedMaterials);

    void ShowResult(LevelupResultDialog.Beginning beginning)
    {
        // Taken before UpdateCharacter replaces the record, as the dialog compares both.
        var before = Context.selectedCharacter;
        LevelupSetupView.ClearSelectTab();
        Context.trainingScene.UpdateCharacter();
        // Used-up materials must not stay selected. The lists are emptied in place because the
        // view holds the same objects.
        Context.stuffCharacterIds.Clear();
        Context.selectedMaterials.Clear();
        HandOver();
        View.Reload();
        var after = Context.selectedCharacter;
        if (after.IsMaxLevel()) View.Propose();       // materials that still help her may be on the other tab
        // If she can return to a former line-up, that is saved first, and Tell gets the outcome.
        // Otherwise the dialog opens directly.
        if (FormerPlace.TakeBack(after) is { } lineUp) Context.trainingScene.Run(RequestHelper.RequestSaveOrder(lineUp, Tell));
        else Tell(comesBack: false);

        void Tell(bool comesBack) => LevelupResultDialog.OpenAsObservable(new(before, after, comesBack, beginning, View.Luck))
            .Subscribe(_ => onCloseResultDialog.OnNext(after));
    }

    void Explain()
    {
        var scene = Context.trainingScene;
        TutorialCommentaryDialog.OpenAsObservable(
        [
            CommentaryData.Parts(scene.TabOf(CharacterTrainingScene.ViewModeTab.Skill), scene.TabOf(CharacterTrainingScene.ViewModeTab.SkillAcquisition)),
            CommentaryData.Words("characterTraining", position: CommentaryPosition.Right) with { Readable = [Context.commonTargetCharacterInformation] },
        ]).Subscribe(_ => ShowWayToUR());
        // Noted as soon as the dialog opens, not when it closes, so HasNewTabs is false from here
        // on.
        TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation, true);
    }

    public override void OnClickBackButton()
    {
        if (!View.IsPlayingAnimation()) Leave("CharacterList", "MaterialCharacterList");
    }
}
