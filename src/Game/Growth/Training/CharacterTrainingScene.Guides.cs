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

    /// Once, when a girl can become UR.
    public void ShowURAwakeningTutorial(Character character)
    {
        bool canBeUR = CanBeUR(character);
        awakeningTab.SetIsUR(canBeUR);
        if (!canBeUR || TutorialData.GetTipsDisplayed(TutorialTipsType.OrivelleAwaking)) return;
        tutorialURAwakeningButton.Object.Active = true;
        TutorialGuideFingerDialog.OpenAsObservable(new()
        {
            target = tutorialURAwakeningButton.Object, words = "rarityBreakAwakening1", inSight = [targetCharacterInformation.Object],
            direction = GuideFingerData.Direction.Up,
        }).Subscribe(_ =>
        {
            tutorialURAwakeningButton.Object.Active = false;
            ChangeViewModeTab(ViewModeTab.Awakening);
            ExplainUR();
        });
        TutorialData.SetTipsDisplayed(TutorialTipsType.OrivelleAwaking, true);
    }

    /// Once, for who comes to the awakening by herself.
    public void ShowAwakeningToUR(Character character)
    {
        if (!CanBeUR(character) || TutorialData.GetTipsDisplayed(TutorialTipsType.OrivelleAwaking)) return;
        TutorialData.SetTipsDisplayed(TutorialTipsType.OrivelleAwaking, true);
        ExplainUR();
    }

    void ExplainUR() => TutorialCommentaryDialog.Open(
    [
        CommentaryData.Parts(awakeningView.Promise), CommentaryData.Words("rarityBreakAwakening2"),
        CommentaryData.Parts(awakeningView.Needs), CommentaryData.Words("rarityBreakAwakening3"),
        CommentaryData.Parts(awakeningView.Promise), CommentaryData.Words("rarityBreakAwakening4"),
    ]);

    static bool CanBeUR(Character character) => character.GetAwakening() is { } awakening
        && Master.Character.Get(awakening.resultCharacterId)?.Rarity == RarityEnum.UR && character.IsAbleToAwake();

    /// What comes later is explained once it is there.
    public static bool HasNewTabs => FromSecondDay.HasCome && !TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation);

    /// Whoever opens one of them has found them.
    public void ForgetNewTabs()
    {
        if (HasNewTabs) TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation, true);
    }

    /// The explanation begins where she is trained, and waits as long as something else helps her.
    bool HasToExplain(Character character) => HasNewTabs && character.NextStep is (GrowthStep.None or GrowthStep.Training) && !character.IsMaxLevel();
}
