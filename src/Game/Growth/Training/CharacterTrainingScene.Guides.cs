using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

// How the player learns of awakenings.
public sealed partial class CharacterTrainingScene
{
    /// What the guides point at: it lies over the tab.
    [Layout] readonly Button tutorialURAwakeningButton = null!;
    [Layout] readonly AwakeningButtonChanger awakeningTab = null!;

    /// For explanations.
    public SceneObject TabOf(ViewModeTab tab) => viewmodeTabController.GetTabButton((int)tab).Object;

    /// After the training of the tutorial.
    public void ShowAwakeningTutorial()
    {
        tutorialURAwakeningButton.Object.Active = true;
        TutorialCommentaryDialog.OpenAsObservableWithDelay(
        [
            CommentaryData.Words("awakening1"), CommentaryData.Picture(6), CommentaryData.Words("awakening4"), CommentaryData.Words("awakening6", setBefore: false),
        ], 0.1f)
            .Subscribe(_ => PointAtAwakening());
    }

    /// Once, when a girl can become UR.
    public void ShowURAwakeningTutorial(Character character)
    {
        bool canBeUR = character.GetAwakening() is { } awakening && Master.Character.Get(awakening.resultCharacterId)?.Rarity == RarityEnum.UR && character.IsAbleToAwake();
        awakeningTab.SetIsUR(canBeUR);
        if (!canBeUR || TutorialData.GetTipsDisplayed(TutorialTipsType.OrivelleAwaking)) return;
        tutorialURAwakeningButton.Object.Active = true;
        TutorialCommentaryDialog.OpenAsObservable(
        [
            CommentaryData.Words("rarityBreakAwakening1"),
            CommentaryData.Parts(awakeningTab.Object),
            CommentaryData.Words("rarityBreakAwakening2"), CommentaryData.Words("rarityBreakAwakening3"),
        ]).Subscribe(_ => PointAtAwakening(() => TutorialCommentaryDialog.Open(
        [
            CommentaryData.Words("rarityBreakAwakening4"), CommentaryData.Parts(awakeningView.Promise), CommentaryData.Words("rarityBreakAwakening5"), CommentaryData.Words("rarityBreakAwakening6"),
            CommentaryData.Parts(awakeningView.Needs), CommentaryData.Words("rarityBreakAwakening7"), CommentaryData.Words("rarityBreakAwakening8"),
            CommentaryData.Words("rarityBreakAwakening9"), CommentaryData.Words("rarityBreakAwakening10"),
        ])));
        TutorialData.SetTipsDisplayed(TutorialTipsType.OrivelleAwaking, true);
    }

    void PointAtAwakening(Action? then = null) =>
        TutorialGuideFingerDialog.OpenAsObservable(new() { target = tutorialURAwakeningButton.Object, direction = GuideFingerData.Direction.Up }).Subscribe(_ =>
        {
            tutorialURAwakeningButton.Object.Active = false;
            ChangeViewModeTab(ViewModeTab.Awakening);
            then?.Invoke();
        });
}
