using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene.CharacterTraining;

/// She rises by what is used up for her.
public sealed class LevelupViewMode : BaseViewMode
{
    readonly Subject<Model.Character> onCloseResultDialog = new();

    public Observable<Model.Character> OnCloseResultDialog => onCloseResultDialog;

    LevelupSetupView View => Context.levelupSetupView;

    protected override void Initialize() => View.SetLevelupAnimationFinishCallback(() =>
    {
        ShowResult();
        AudioManager.I.ResumeBgm();
    });

    public override void OnEnter()
    {
        base.OnEnter();
        Context.commonTargetCharacterInformation.Active = true;
        Reload();
        if (Context is { isTutorial: true, isTutorialLevelupDone: false })
            TutorialCommentaryDialog.OpenAsObservableWithDelay([CommentaryData.Words("reinforce1", false), CommentaryData.Words("reinforce2", false), CommentaryData.Words("reinforce3", false)], 0.1f).Subscribe(_ => View.ShowTutorial());
        else if (TutorialData.GetTutorialFinished() && !TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation)) Explain();
        else if (!Context.isTutorial) ShowWayToUR();
    }

    void ShowWayToUR() => Context.trainingScene.ShowURAwakeningTutorial(Context.selectedCharacter);

    public override void OnExit() => View.HidePreview();

    void Reload()
    {
        HandOver();
        if (Player.MaterialCharacter.IsValid()) View.Reload();
        else LevelupSetupView.UpdatePossessionMaterials(View.Reload);
        View.Object.Active = true;
        View.SetMaterialTabMode(Context.levelupSelectTabMode);
    }

    void HandOver() => (View.TargetCharacterId, View.StuffCharacterId, View.SelectedMaterials) =
        (Context.targetPlayerCharacterId, Context.stuffCharacterIds, Context.selectedMaterials);

    void ShowResult()
    {
        var before = Context.selectedCharacter;
        LevelupSetupView.ClearSelectTab();
        Context.trainingScene.UpdateCharacter();
        Context.stuffCharacterIds.Clear();
        Context.selectedMaterials.Clear();
        HandOver();
        View.Reload();
        var after = Context.selectedCharacter;
        LevelupResultDialog.OpenAsObservable(new(before, after)).Subscribe(_ =>
        {
            if (Context.isTutorial) Context.trainingScene.ShowAwakeningTutorial();
            else onCloseResultDialog.OnNext(after);
        });
    }

    void Explain()
    {
        var scene = Context.trainingScene;
        TutorialCommentaryDialog.OpenAsObservable(
        [
            CommentaryData.Words("characterTraining1"),
            Tab(CharacterTrainingScene.ViewModeTab.Levelup), CommentaryData.Words("characterTraining3"),
            CommentaryData.Parts(View.Materials), CommentaryData.Words("characterTraining5"),
            Tab(CharacterTrainingScene.ViewModeTab.Awakening), CommentaryData.Words("characterTraining7"),
            Tab(CharacterTrainingScene.ViewModeTab.Skill), CommentaryData.Words("characterTraining8"),
            Tab(CharacterTrainingScene.ViewModeTab.SkillAcquisition), CommentaryData.Words("characterTraining9"),
        ]).Subscribe(_ => ShowWayToUR());
        TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation, true);

        CommentaryData Tab(CharacterTrainingScene.ViewModeTab tab) => CommentaryData.Parts(scene.TabOf(tab));
    }

    public override void OnClickBackButton()
    {
        if (!View.IsPlayingAnimation()) Leave("CharacterList", "MaterialCharacterList");
    }
}
