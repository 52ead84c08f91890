/*
 * Shows how a section ended and lets the player continue, pause or turn to the skills. SceneStart
 * reads the state of the card game from SuccessCardManager and offers one of two sets of buttons:
 * claiming when the game is over, otherwise going on, stopping or pausing. Claim stores the result
 * in the session and ends the card game, while the stop button leaves both untouched.
 */
using Quorvin.Characters;
using Quorvin.Success;
using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// The screen between two sections of a training run, and at its end.
[SceneManifest("SuccessSectionClear", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class SuccessSectionClearScene : SceneBase<SuccessSectionClearScene, StorySession>
{
    [Layout] readonly Button claimButton = null!, abortButton = null!, nextButton = null!, pauseButton = null!;
    [Layout] readonly Text sectionPartText = null!, sectionTitleText = null!, storyText = null!, comfort = null!, learnable = null!;
    [Layout] readonly SuccessResultScoreBoard board = null!;
    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly SceneObject runners = null!, victory = null!, defeat = null!;

    StorySession? session;

    static SuccessCardManager Cards => SuccessCardManager.I;

    protected override void OnCreated()
    {
        claimButton.OnOneClick(Claim);
        // The player chooses skills for what she has earned so far, and can still come back.
        abortButton.OnOneClick(() => SuccessSkillSelectionScene.ChangeScene(session));
        nextButton.OnOneClick(GoOn);
        pauseButton.OnOneClick(SuccessManager.Pause);
    }

    protected override void SceneStart(StorySession? run)
    {
        if ((session = run) == null) return;
        // Only an explicit false is a defeat; a section without a result is shown as a victory.
        bool lost = Cards.ResultOf(Cards.SectionId) == false;
        (victory.Active, defeat.Active) = (!lost, lost);
        // The whole card game has ended, which is independent of whether this section was won.
        bool over = Cards.GameResult != StoryResultStatus.Unfinished;
        claimButton.Object.Active = over;
        abortButton.Object.Active = nextButton.Object.Active = pauseButton.Object.Active = !over;
        // Counted from the present score, so it tells the player what stopping now would allow.
        if (!over) learnable.Value = Localize.I.Format("StoryTrainingLearnableNow", session!.CountLearnable(Cards.GameScore));
        comfort.Value = Localize.I.Get(over ? "StoryTrainingLostAtTheEnd" : "StoryTrainingLostOnTheWay");
        sectionPartText.Value = $"{Cards.Section}";
        sectionTitleText.Value = Master.SuccessSection.GetByStoryId(session!.Story.storyId)
            .FirstOrDefault(section => section.sectionNumber == Cards.Section)?.title ?? "";
        storyText.Value = session.Story.title;
        board.SetScore(Cards.GameScore);
        poster.Show(session.Story);
        var girls = Player.SuccessOrder.GetOrderByStoryId(session.Story.storyId)?.Characters ?? [];
        // Hidden figures are included, as one hidden earlier may be needed again. Figures and
        // girls are matched by position, and a place without a girl hides its figure.
        foreach (var (i, figure) in runners.AllInChildren<SmallFigure>(inactive: true).Index())
        {
            figure.Object.Active = girls.ElementAtOrDefault(i)?.Character != null;
            if (girls.ElementAtOrDefault(i)?.Character is { } girl) figure.Person = PersonIds.Of(girl.CharacterProfileId);
            (figure.Motion, figure.Expression) = lost ? ("stand", "sad") : ("run", "laugh");
        }
    }

    /// <summary>
    /// The back key is ignored; one of the buttons has to be chosen.
    /// </summary>
    public override void SceneBackKeyDelegate() { }

    void Claim()
    {
        // Must come before Reset, because score and result are read from the card manager.
        session!.FinishCardGame(Cards.GameScore, Cards.GameResult);
        Cards.Reset();
        SuccessSkillSelectionScene.ChangeScene(session);
    }

    void GoOn()
    {
        // If the next section can't be started, the player stays here and the session isn't
        // flushed.
        if (!SuccessManager.Play(Cards.StartSection)) return;
        session!.Flush();
        SuccessCardScene.ChangeScene(session);
    }
}
