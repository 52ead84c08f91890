using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

// The guides that introduce awakenings.
public sealed partial class CharacterTrainingScene
{
    /// The guides point at this button, which covers the tab.
    [Layout] readonly Button tutorialURAwakeningButton = null!;
    [Layout] readonly AwakeningButtonChanger awakeningTab = null!;

    /// The tabs that explanations point at.
    public SceneObject TabOf(ViewModeTab tab) => viewmodeTabController.GetTabButton((int)tab).Object;

    /// Shown once, when a girl can become UR.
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

    /// Shown once, to a player who finds the awakening herself.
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

    /// Tabs that appear later are explained when they appear.
    public static bool HasNewTabs => FromSecondDay.HasCome && !TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation);

    /// A player who opens one of the new tabs needs no explanation.
    public void ForgetNewTabs()
    {
        if (HasNewTabs) TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation, true);
    }

    /// The explanation starts on the training tab, and waits while other steps are possible for her.
    bool HasToExplain(Character character) => HasNewTabs && character.NextStep is (GrowthStep.None or GrowthStep.Training) && !character.IsMaxLevel();
}
