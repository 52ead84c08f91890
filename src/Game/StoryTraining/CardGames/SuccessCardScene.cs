/*
 * Runs the card table of a training run, from opening the screen to leaving it. SceneStart checks
 * the run's record, loads the game and then either goes on to the section result or starts
 * SceneInitialize, which clears the table, sets its look, plays the opening presentations and
 * hands over to UpdateUiTurnEnd. SetMode keeps uiMode and the visible objects in step, while
 * SetUiMode adds the animations for a special practice that starts or ends. The state of the game
 * lives in SuccessCardManager; this class holds only what the screen needs. touchBlock is raised
 * first in SceneStart, and the back key, the aim and the first tips depend on it.
 */
using System.Collections;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Scene;

/// The main screen of the card game in a training run.
[TipsTag("success")]
[SceneManifest("SuccessCard", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class SuccessCardScene : SceneBase<SuccessCardScene, StorySession>
{
    const int UsualMusic = 204, SpecialMusic = 205;

    [Layout] readonly Image background = null!, shade = null!;
    [Layout] readonly ChoiceSuccessCard[] hand = [];
    [Layout] readonly SuccessCardInformation cardInfo = null!;
    [Layout] readonly Button addCardButton = null!, menuButton = null!;
    [Layout] readonly SuccessCardSceneTotalScore sceneTotalScore = null!;
    [Layout] readonly SuccessNextCards nextCards = null!;
    [Layout] readonly SuccessCardShop shop = null!;
    [Layout] readonly SuccessCardSceneTimeKeeper timeKeeper = null!;
    [Layout] readonly PracticePartnerCenter practicePartners = null!;
    [Layout] readonly SpecialPracticePartner specialPractice = null!;
    [Layout] readonly SuccessCardPartnerStandingImageCenter standingImages = null!;
    [Layout] readonly SuccessCardAreaController cardAreaController = null!;
    [Layout] readonly SuccessLandmarkDisplay landmarkDisplay = null!;
    [Layout] readonly SuccessCardMenu menu = null!;
    [Layout] readonly SuccessCardSceneTutorialAdviser tutorialAdviser = null!;
    [Layout] readonly SuccessCardAnimationPlayer animationPlayer = null!;

    /// Blocks all taps while something is shown.
    [Layout] readonly SceneObject touchBlock = null!;

    /// <summary>
    /// Set in SceneStart once the run is known to have card data. Tutorial, the menu and the
    /// animations read it, so none of them may be used earlier.
    /// </summary>
    StorySession session = null!;
    SelectedCardList selection = null!;
    SuccessCardSceneMode uiMode;
    bool newGame, backFromTaskKill;

    static SuccessCardManager Cards => SuccessCardManager.I;

    /// Each explanation of the first run is shown once.
    bool Tutorial => session.Tutorial;

    protected override void OnCreated()
    {
        selection = new(hand);
        shop.OnClickBuyButtonEvent = () => Run(UpdateUiAfterBuy());
        cardAreaController.SetExecutionButtonEvent(Execute);
        cardAreaController.SetSkipButtonEvent(Pass);
        sceneTotalScore.Aim.OnChanged += () =>
        {
            // While taps are blocked, a change of the aim doesn't redraw the selection, so it
            // can't interfere with what is being shown.
            if (!touchBlock.Active) ShowSelection();
        };
        addCardButton.OnOneClick(() =>
        {
            tutorialAdviser.Hide();
            shop.Open();
            ShowShopTips();
        });
        menuButton.OnOneClick(() => menu.Open(session));
    }

    protected override void SceneStart(StorySession? run)
    {
        // Comes before the checks, so that no tap reaches the table while session and the hand
        // aren't ready.
        touchBlock.Active = true;
        if (run?.CardGameData is not { } record)
        {
            MyPageScene.ChangeScene();
            return;
        }
        session = run;
        shade.Picture = StoryLook.Of(Master.SuccessStory.Get(session.Story.storyId)?.imageId ?? 0).SpecialGround;
        // The screen is opened again for each section, while the game continues.
        bool goesOn = Cards.IsPlayingOf(record);
        // A record with commands that the manager isn't playing belongs to an interrupted game.
        // With 12 commands and goesOn false, this is true and newGame false, so the start
        // animation is left out. With goesOn true, both are false.
        backFromTaskKill = !goesOn && record.CommandHistory is { Length: > 0 };
        newGame = !goesOn && !backFromTaskKill;
        if (!SuccessManager.LoadGame(session)) return;
        background.Picture = SuccessCardResources.GetBackGroundTexture(session.Story.storyId, session.Story.StoryDifficulty);
        // Read after loading: a section that is already decided goes straight to its result, and
        // the table isn't set up.
        if (Cards.GameResult != StoryResultStatus.Unfinished) SuccessSectionClearScene.ChangeScene(session);
        else Run(SceneInitialize());
    }

    /// Closes the open panel, or else opens the menu with the options to leave a run.
    public override void SceneBackKeyDelegate()
    {
        // Must be worked out before the panels are closed. Afterwards they would all count as
        // closed, and the press that closes the shop would also open the menu. Under touchBlock
        // the menu stays shut, but open panels still close.
        bool opensMenu = !touchBlock.Active && !timeKeeper.ShowsSchedule && !menu.Object.Active && !shop.Object.Active;
        timeKeeper.CloseSchedule();
        menu.Close();
        shop.Close();
        if (opensMenu) menu.Open(session);
    }

    /// Called after the player has confirmed it.
    public void GiveupGame()
    {
        // Logged before AbortGame, while the section still belongs to the run that is being left.
        CrashService.LogEvent("LevelEnd", "Success", $"{session.Story.storyId} {Cards.Section}");
        SuccessManager.I.AbortGame(session);
        SuccessPreparationScene.ChangeScene(null, SceneOption.ForceClearHistory);
    }

    IEnumerator SceneInitialize()
    {
        // ChoiceSuccessCard.Init treats a visible card with the same model as one that stays.
        // Hidden first, each card is dealt from the deck again.
        foreach (var card in hand) card.HideCard();
        nextCards.Object.Active = false;
        SetUiModeImmediate();
        cardAreaController.HideButtons();
        timeKeeper.Initialize();
        landmarkDisplay.Initialize(nextCards.UpdateNextCards);
        standingImages.HideAllStandingImage();
        menu.SetEventSkipActive(session.Story.CanBeSkip);
        sceneTotalScore.SetRun(session);
        sceneTotalScore.UpdateScoreImmediate();
        SuccessCardAnimationPlayer.ReadAhead();
        yield return WaitForThisScreen();
        if (Tutorial) timeKeeper.UpdateTimeImmediate();     // in the first run the calendar isn't shown automatically
        yield return Run(timeKeeper.UpdateTime());
        if (newGame && !Tutorial) yield return Run(animationPlayer.PlayGameStartAnimation(session));
        yield return Run(UpdateUiTurnEnd([]));
        session.Flush();
        // The turn's presentation may leave taps blocked or a drama on top. The first tips point
        // at cards of the hand, so they wait until the table is free.
        yield return Wait.While(() => touchBlock.Active || SceneManager.I.CurrentScene != this);
        ShowFirstTurnTips();
    }

    // The callback of a drama runs while the drama still covers this screen.
    IEnumerator WaitForThisScreen()
    {
        while (SceneManager.I.CurrentScene != this || SceneManager.I.Requesting) yield return null;
        // The screen can be the current one while the loading cover is still visible, so this
        // second wait keeps animations from starting behind it.
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
    }

    /// <summary>
    /// Switches between two groups: total score, partner pictures and landmark, or the special
    /// practice. It sets neither partner nor music. Callers set a new partner first, so that she
    /// doesn't appear with the previous one's look.
    /// </summary>
    void SetMode(SuccessCardSceneMode mode)
    {
        uiMode = mode;
        bool special = mode == SuccessCardSceneMode.Special;
        cardAreaController.SetCardAreaUiMode(mode);
        sceneTotalScore.Object.Active = standingImages.Object.Active = !special;
        specialPractice.Object.Active = special;
        if (special) landmarkDisplay.Hide();
        else landmarkDisplay.Show();
    }

    /// <summary>
    /// Follows the state of the game and not uiMode, so the two can differ until SetUiMode has run.
    /// </summary>
    static void PlayMusic() => AudioManager.I.PlayBgm(Cards.IsSpecialPracticeMode ? SpecialMusic : UsualMusic);

    // A special practice that has just begun is shown later, with its animation.
    void SetUiModeImmediate()
    {
        // Without an elapsed state the comparison is null != true, which holds, so a running
        // special practice gets its look at once. Only SpecialPracticeStarted = true leaves it to
        // SetUiMode.
        bool special = Cards.IsSpecialPracticeMode && Cards.GetElapsedState()?.SpecialPracticeStarted != true;
        if (special) specialPractice.SetNewPartner(Cards.SuccessSpecialPracticePartner);
        SetMode(special ? SuccessCardSceneMode.Special : SuccessCardSceneMode.Nomal);
        PlayMusic();
    }

    /// <summary>
    /// Shows a change of mode that the last turn brought; without one, nothing happens. If a
    /// practice started and finished in the same turn, the first branch shows the entry and then
    /// the clearing.
    /// </summary>
    IEnumerator SetUiMode()
    {
        if (Cards.GetElapsedState() is not { } state) yield break;
        if (state.SpecialPracticeStarted && Cards.SuccessSpecialPracticePartner is { } partner)
        {
            yield return Run(practicePartners.HideAllPartner());
            specialPractice.SetNewPartner(partner);
            SetMode(SuccessCardSceneMode.Special);
            nextCards.Object.Active = false;
            PlayMusic();
            foreach (var card in hand) card.HideCard();
            specialPractice.SetAway(true);      // her team is introduced first
            yield return Run(animationPlayer.PlaySpecialPracticeEntryAnimation(session, partner));
            specialPractice.SetAway(false);
            // Not waited for, so the caller continues while it plays. In the branch below, the
            // same animation is waited for.
            if (state.SpecialPracticeFinished) Run(landmarkDisplay.PlayLandmarkAnimation("ClearSpecialPractice"));
        }
        else if (state.SpecialPracticeFinished)
        {
            SetMode(SuccessCardSceneMode.Nomal);
            Run(practicePartners.UpdateAllPartner());
            PlayMusic();
            yield return Run(landmarkDisplay.PlayLandmarkAnimation("ClearSpecialPractice"));
        }
    }
}
