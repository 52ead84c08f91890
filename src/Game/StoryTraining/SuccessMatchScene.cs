/*
 * Settles the match of the current section as soon as the scene starts and only afterwards plays
 * it out. SceneStart lets the card manager decide, flushes the session and picks the two dramas
 * that may follow. The versus view then runs and calls back into ShowResult, which fills in
 * figures, rewards and music. The next button runs GoOn, which chains the chosen dramas and the
 * section clear scene through intents. These steps share win, before, masterMatch and the two
 * episodes, so SceneStart has to set them before the others read them.
 */
using System.Collections;
using Quorvin.Characters;
using Quorvin.Dirarorev.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchResult;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// The match at the end of a section. Its result is determined and saved before anything is shown.
[SceneManifest("SuccessMatch", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class SuccessMatchScene : SceneBase<SuccessMatchScene, StorySession>
{
    const string WinBgm = "bgm_009", LoseBgm = "bgm_010";
    const float DelayWinBgm = 7, DelayLoseBgm = 6, DelayTutorialComment1 = 1.4f, DelayTutorialComment2 = 0.8f;

    [Layout] readonly SceneObject resultView = null!, imageWin = null!, lossShade = null!, rewards = null!, missing = null!;
    [Layout] readonly SuccessMatchAnimationVsView versusView = null!;
    [Layout] readonly WinOrLoseComponent winOrLose = null!;
    [Layout] readonly Image place = null!;
    [Layout] readonly FinalBoard board = null!;
    [Layout] readonly LiveFigure first = null!, second = null!;
    [Layout] readonly Text matchTitle = null!, sectionNumber = null!;
    [Layout] readonly CardScoreAnimationController points = null!, consolation = null!;
    [Layout] readonly BondsEvidenceRewardIcon[] gems = [];
    [Layout] readonly TreasureBoxRewardIcon[] chests = [];
    [Layout] readonly RequirementView requirementView = null!;
    [Layout] readonly Button nextButton = null!;

    StorySession session = null!;
    /// <summary>
    /// Null when the table has no match for the section. The title is then empty, no requirement is
    /// shown after a loss, and the epilogue can't be dropped.
    /// </summary>
    Model.Master.SuccessMatch? masterMatch;
    SuccessEvent? matchEpisode, sectionEpilogue;
    SuccessBondsEvidence before;
    /// <summary>
    /// Comes from cards.Match(), but ShowResult overrides it in the tutorial, so code that runs
    /// after the result view sees the final value.
    /// </summary>
    bool win;

    protected override void OnCreated() => nextButton.OnOneClick(() => Run(GoOn()));

    protected override void SceneStart(StorySession? run)
    {
        AudioManager.I.StopBgm();
        if (run == null)
        {
            DialogUtil.ShowOkDialog(Localize.I.Get("ErrorOccured"), Localize.I.Get("ReturnTitle"), () => TitleScene.ChangeScene());
            return;
        }
        session = run;
        place.Picture = StoryLook.Of(run.Story.imageId).Now(match: true).MatchGround;
        var cards = SuccessCardManager.I;
        masterMatch = Master.SuccessMatch.GetBySectionId(cards.SectionId);
        // Has to be read ahead of cards.Match(): the versus view and the requirement view work
        // with this value, not with the score after the match.
        before = cards.GameScore.BondsEvidence;
        // If Play returns false, the scene stops here: nothing is flushed, and neither the versus
        // view nor the result view starts.
        if (!SuccessManager.Play(() => win = cards.Match())) return;
        session.Flush();
        (matchEpisode, sectionEpilogue) = (cards.GetMatchEvent(win), cards.GetEpilog());
        (matchTitle.Value, sectionNumber.Value) = (masterMatch?.title ?? "", $"{cards.Section}");
        if (session.Matches.FirstOrDefault(match => cards.CheckCurrentSectionById(match.sectionId)) is not { } match)
        {
            // Without a match in the session there is nothing to animate, so the result appears at
            // once and the board isn't filled.
            ShowResult();
            return;
        }
        versusView.InitializeVsView(session, match, win, before, () =>
        {
            ShowResult();
            if (versusView.Runs is { } runs)
                board.Show(match.TeamNames.Own, match.TeamNames.Rival, isOwnTop: true, new() { top = [.. runs.Own], bottom = [.. runs.Rival] });
        });
        // In the tutorial the versus display is held back until the commentary emits; otherwise it
        // starts immediately.
        if (session.Tutorial) Tell("successMatchCondition1", DelayTutorialComment1, versusView.SetDisplayTime);
        else versusView.SetDisplayTime();
    }

    /// <summary>
    /// Deliberately empty: the back key must not leave a settled match, so the player goes on with
    /// the next button.
    /// </summary>
    public override void SceneBackKeyDelegate() { }

    void Tell(string key, float delay, Action? then = null) =>
        Own(TutorialCommentaryDialog.OpenAsObservableWithDelay([CommentaryData.Words(key, setBefore: false)], delay).Subscribe(_ => then?.Invoke()));

    void ShowResult()
    {
        versusView.Object.Active = false;
        resultView.Active = true;
        // The match of the first story can't be lost.
        if (session.Tutorial)
        {
            Tell("successMatchCondition2", DelayTutorialComment2);
            // Changes the field and not a local, so that the figures, the rewards, the music and
            // later GoOn agree on a win.
            win = true;
        }
        if (win) winOrLose.ShowWin();
        else winOrLose.ShowLose();
        (imageWin.Active, lossShade.Active) = (win, !win);
        var team = Player.SuccessOrder.GetOrderByStoryId(session.Story.storyId)?.Characters ?? [];
        Stand(first, team.ElementAtOrDefault(0));
        // A win shows the first character alone, a loss the first two. A missing order or an empty
        // place ends up as null, for which Stand sets an empty shot.
        Stand(second, win ? null : team.ElementAtOrDefault(1));
        ShowRewards();
        AudioManager.I.PlaySe(win ? Sound.MatchWon : Sound.MatchLost);
        Run(PlayMusic(win ? WinBgm : LoseBgm, win ? DelayWinBgm : DelayLoseBgm));
    }

    void Stand(LiveFigure figure, TeamCharacter? place) => figure.Shot = place?.Character is not { } girl ? new("")
        : new(PersonIds.Of(girl.CharacterProfileId)) { Outfit = "match", Pose = win ? Match.Feelings.StandingJoyOf(girl) : "rest",
            Expression = win ? "laugh" : "sad" };

    // A match without a drama has no rewards of its own.
    void ShowRewards()
    {
        var gain = matchEpisode == null ? default : SuccessScore.Of(matchEpisode.EpisodeId);
        // The order of both arrays has to match the order of the icons in the layout, and neither
        // icon list may hold more than three, because the loops below index by position.
        int[] evidence = [gain.BondsEvidence.Power, gain.BondsEvidence.Speed, gain.BondsEvidence.Technique],
            boxes = [gain.TreasureBox.Bronze, gain.TreasureBox.Silver, gain.TreasureBox.Gold];
        foreach (var (i, gem) in gems.Index()) gem.SetNaturalCount(evidence[i]);
        foreach (var (i, chest) in chests.Index()) chest.SetCount(boxes[i]);
        (points.Object.Active, consolation.Object.Active) = (win && gain.CardScore.Exists(), !win && gain.CardScore.Exists());
        (win ? points : consolation).SetAllScoreTextsToSameValue(gain.CardScore);
        rewards.Active = win && gain != default;
        // Hidden icons are filtered out before the numbering, so the pops have no gaps: with the
        // first and third gem and the second chest active, they get 0, 1 and 2.
        foreach (var (place, won) in gems.Select(gem => gem.Rect).Concat(chests.Select(chest => chest.Rect))
            .Where(rect => rect.Object.Active).Index()) won.Pop(place);
        missing.Active = !win;
        if (win || masterMatch == null) return;
        requirementView.SetRequirement(masterMatch.conditionGroup, session.TeamGradeScore, before);
        requirementView.LightUp();
    }

    /// <summary>
    /// SceneStart has stopped the earlier music, so only the result sound is started before this
    /// delay is over: 7 seconds after a win, 6 after a loss.
    /// </summary>
    static IEnumerator PlayMusic(string name, float delay)
    {
        yield return Wait.Seconds(delay);
        AudioManager.I.PlayBgm(name, isLoop: true, fade: false);
    }

    /// Plays the drama of the match, and the one that ends the section. Skipping the first doesn't skip the second.
    IEnumerator GoOn()
    {
        if (matchEpisode != null) matchEpisode.DirarorevParameter.Reward = null;    // it was already shown here
        bool plays = !session.AsksToSkip;
        var dramas = new List<DirarorevParameter>();
        // A lost match with forceGameOver drops the epilogue; its own drama still gets its turn.
        foreach (var episode in new[] { matchEpisode, !win && masterMatch is { forceGameOver: true } ? null : sectionEpilogue })
        {
            if (episode == null) continue;
            // While plays is false, each drama is asked about. A yes to the match drama therefore
            // covers the epilogue too, while a no leads to a second question. In MasterMode nobody
            // is asked, so plays keeps its first value.
            if (!plays && !session.MasterMode) yield return SuccessEventSkipDialog.Ask(episode.EpisodeId, yes => plays = yes);
            if (plays) dramas.Add(episode.DirarorevParameter);
        }
        var next = SuccessSectionClearScene.CreateIntent(session);
        // Runs backwards because a drama needs the intent of its successor before its own can be
        // made. With two dramas, the epilogue gets the clear scene, the match drama gets the
        // epilogue, and the match drama opens first. With none, next is still the clear scene.
        for (int i = dramas.Count - 1; i >= 0; i--)
        {
            dramas[i].NextSceneIntent = next;
            next = DirarorevMainScene.CreateIntent(dramas[i]);
        }
        SceneManager.I.ChangeScene(next);
    }
}
