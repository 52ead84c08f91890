/*
 * Leads the home screen from its first request to the greeting and the news. InitializeSequence is
 * the backbone: Collect fetches the data under a cover, Init builds the screen, then apologies,
 * open results and the offer to resume training come before the greeting and the slide of the
 * controls. Two fields steer it: answered tells after each request whether to go on, and greeted
 * holds back further announcements. While sceneInitialize is set, returning from another screen
 * doesn't refresh the badges or bring in the controls.
 */
using System.Collections;
using Quorvin.PlayProfileVoice;
using Quorvin.Scene.Competition;
using Quorvin.Scene.MyPage;
using Quorvin.Scene.MyPage.EasterEgg;
using Quorvin.Scene.MyPage.LoginEpisode;
using Quorvin.Scene.MyPage.LoginMovie;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Success;

namespace Quorvin.Scene;

/// Everything that happens from opening the home screen to the first greeting.
public sealed partial class MyPageScene
{
    const float TimeBeforeBanners = 1;

    /// <summary>
    /// Set to false by each request and to true when the home screen may go on. Check it directly
    /// after waiting, before the next request overwrites it.
    /// </summary>
    bool answered;

    /// This visit has started with a new day, a film or a drama. All other announcements wait for the next visit.
    bool greeted;

    IEnumerator InitializeSequence()
    {
        // Created here because Collect sends it, but its answer is shown only after the cover is
        // gone.
        var apologies = new ApologiesTask();
        // Must be set before the first wait: login screens opened by Collect lead back through
        // Unmask, which would otherwise show badges without their data.
        sceneInitialize = true;
        if (!SettingManager.MyPageSituationCardOn) HomeRoom.ReadAhead();
        using (var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
        {
            yield return Collect(apologies, cover);
            if (!answered) yield break;
            if (Player.Mypage.Data?.mypage == null || !Player.User.IsValid())
            {
                Log.Error("Home has neither player nor page");
                NetworkManager.ShowApiErrorDialog(null);
                yield break;
            }
            // A new player is led straight to her first match. She sees the club room afterwards.
            if (SceneManager.I.PreviousSceneIs("Tutorial") && Player.Mypage is { IsNewcomer: true, Data.mypage.goal: { } goal })
            {
                SceneUtility.ChangeSceneByPath(goal.place);
                yield break;
            }
            // Needs the page data and the value of greeted, both of which come from Collect.
            yield return Init();
            while (SceneManager.I.Requesting) yield return null;
        }
        foreach (var apology in apologies.Answer?.apologies ?? []) yield return Apologise(apology);
        yield return UnseenResult.Show();
        bool trains = false;
        // The answer arrives through the callback. If the player resumes, the training takes over
        // and the home screen must not greet her.
        yield return SuccessManager.I.TryAndAskResume(answer => trains = answer);
        if (trains) yield break;
        if (!greeted)
        {
            if (OpenResult()) yield break;
            // If no sale is due, no request is sent, and answered is still true from Collect.
            yield return IndividualTimingSale();
            if (!answered) yield break;
        }
        sceneInitialize = false;
        yield return Greet();
        // OnCreated has hidden the controls, so this is a real change and the callback runs. If
        // they were already in place, the star pieces wouldn't be exchanged.
        StartMovement(isHide: false, ExchangeStarPieces);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToHome);
        Log.Info("At home");
        // Runs alongside, so that the banners don't hold up the news.
        Run(LateInitialize());
        yield return animator.WaitFor(UIStateNameIn, 1);
        // On the first evening, nothing else is announced.
        yield return FromSecondDay.HasCome ? PointOutNews() : ClubRoomGuide.Show(scoutButton, footer);
    }

    IEnumerator Greet()
    {
        // On a visit that began with a greeting, the birthday scene is left out if the birthday
        // switch is enabled.
        if (BirthdayJackPlayer.EnableJack && BirthdayJackPlayer.HasJack && !(greeted && BirthdayJackPlayer.EnableMyPageSwitch))
        {
            situationImageView.ShowControls(false);
            yield return birthdayJackPlayer.Play();
            situationImageView.ShowControls(true);
        }
        // The birthday girl has just spoken.
        if (situationImageView.activeInHierarchy && !BirthdayJackPlayer.PlayedOneShotAnimation) situationImageView.PlayVoice();
        HomeCharacterVoiceSettings.Update();
        // Cleared only after the check above, so that the next greeting has its voice again.
        BirthdayJackPlayer.PlayedOneShotAnimation = false;
    }

    /// Waits until other open dialogs are closed.
    IEnumerator PointOutNews()
    {
        yield return Wait.Until(IsInFront);
        // The check of greeted comes first, so a new letter isn't taken on a greeted visit and
        // remains for a later one.
        if (!greeted && TeamEvaluationRewardHelper.TakeNewLetter())
        {
            yield return Wait.For(TeamEvaluationRewardHelper.ShowTeamEvaluationMission);
            ShowBadges();
            yield return Wait.Until(IsInFront);
        }
        else if (!greeted) growthMissionButton.ShowGuide();
        yield return Wait.Until(IsInFront);
        yield return orivelleStoryButton.ShowWarning();
        yield return Wait.Until(IsInFront);
        NewTitle.Tell();
    }

    /// <summary>
    /// Fetches everything in stages, because later ones depend on earlier answers: the login
    /// decides what is loaded again and what is shown, and the feature data decides about drills
    /// and the score reward. A stage that ends with answered false stops the rest, and
    /// InitializeSequence then stops as well.
    /// </summary>
    IEnumerator Collect(ApologiesTask apologies, LoadingScreen.Handler cover)
    {
        var login = new LoginBonusTask();
        yield return Request(new ConstantsTask(), login);
        if (!answered) yield break;
        yield return DataHidingManager.CheckUpdateModelAsEnumerator();
        // Characters, materials and items are added only after the title or tutorial, or in part
        // when the login has just brought rewards. Otherwise the data in memory is kept.
        List<ApiTask> first = [new MypageTask(), new FriendshipsTask(), new GlobalMenuCustomGetTask()];
        if (SceneManager.I.PreviousSceneIs("Title") || SceneManager.I.PreviousSceneIs("Tutorial"))
            first.AddRange([new CharactersTask(), new CharacterMaterialsTask(), new ItemsTask(), new MemorialLinkTask()]);
        // The player has already received the rewards.
        else if (login.IsReceived) first.AddRange([new CharactersTask(), new ItemsTask()]);
        yield return RequestParallel(first);
        if (!answered) yield break;

        // On the first evening no stamps are shown. Their reward has been added already.
        if (login.LoginBonus is { totalLoginBonus: not { loginDaysCount: 1 } } bonus) LoginBonusScene.ChangeScene(bonus, SceneOption.Additive);
        // A received login bonus ends the evaluation at once, so a film that is due stays unplayed
        // until a later visit. Without one, the film is tried first and the drama only if no film
        // starts. Neither plays on the first login day.
        greeted = login.IsReceived
            || Player.User.User is { loginDaysCount: > 1 } && (LoginMoviePlayer.TryPlayLoginMovie() || LoginEpisodePlayer.TryPlayLoginEpisode());
        if (greeted) yield return WaitBackToThisScene(cover);
        yield return Request(apologies, new CharacterProfilesTask(), new WarehousesCountTask(), new ScarecrowsTask());
        if (!answered) yield break;
        yield return RequestParallel(OfTheFeatures());
        if (!answered) yield break;
        // Only a loaded list with no fields is reset; missing data is left alone.
        if (Player.Drill.Data is { drillFields.Count: 0 }) yield return RequestParallel([new DrillsTask(forceReset: true)]);
        if (!answered) yield break;
        if (AssetBundleManager.UpdateCharacterAssets() is { } download) yield return download;
        yield return birthdayJackPlayer.CheckAndDownLoadBirthdayJack();
        // The score is posted only if the current strength can clear a reward. The caller checks
        // the answer of this last request.
        if (Player.Team.GradePoint is { } strength && Player.Mission.ExistsClearableBestTeamGradeScoreMissionReward(strength))
            yield return Request(new BestTeamGradeScoreTask(ApiTask.RequestMethod.Post, strength));
    }

    /// The counter keeps its old number until the new gems have arrived.
    void ExchangeStarPieces()
    {
        starHeader.IsGetAfterAnimation = true;
        starAnimations.StarPieceConvert(Canvas.Object, () => starHeader.IsGetAfterAnimation = false);
    }

    /// Waits while a screen that the home screen has opened covers it. That screen may lead to others first.
    IEnumerator WaitBackToThisScene(LoadingScreen.Handler cover)
    {
        while (SceneManager.I.Requesting) yield return null;
        // The change of screen must be complete by now. Before that, the current scene could still
        // be this one, and the next loop would end at once.
        cover.Hide();
        while (SceneManager.I.CurrentScene != this) yield return null;
        cover.Show(LoadingScreen.ScreenType.None);
        while (SceneManager.I.Requesting) yield return null;
    }

    /// Opens an unseen scouting result, or the result of an event with its rewards. Only one is opened per visit.
    static bool OpenResult()
    {
        // The order is the priority: the first that opens a screen keeps the others from being
        // tried. The team contest has its turn only when no competition reward is waiting.
        if (UnseenDraw.Open() || RankingTopScene.ForceChangeScene() || ScarecrowTopScene.ForceChangeScene()) return true;
        if (!Player.Competition.CheckResultRewardReceivableCompetitionExist()) return TeamContestScene.ForceChangeScene();
        CompetitionTopScene.ChangeScene(Player.Competition.LastCompetition);
        return true;
    }

    static List<ApiTask> OfTheFeatures()
    {
        List<ApiTask> tasks =
        [
            new UserTask(), new OrderTask(), new PolicyNoteTask(), new SuccessProgressTask(), new PracticeTask(), new CompetitionTask(), new BuddiesTask(),
            new QuestTask(), new QuestFlagTask(), new MissionSheetTask(MissionSheet.Category.Growth), new MissionSheetTask(MissionSheet.Category.Campaign),
            new BestTeamGradeScoreTask(ApiTask.RequestMethod.Get), new TeamContestTask(), new CollectingMobilisationPreviewTask(), new AdventuresTask(),
            .. FurtherData.Requests(), .. Places.AskedAtHome,
        ];
        // Photos are requested only while the stored ones aren't valid.
        if (!Player.MemorialPhoto.IsValid()) tasks.Add(new MemorialPhotosTask());
        return tasks;
    }

    /// A failure leads to the title, and then nothing may follow.
    IEnumerator Request(params List<ApiTask> tasks)
    {
        // This method isn't an iterator, so the flag falls at the call itself, before the returned
        // request starts.
        answered = false;
        return NetworkManager.I.RequestParallelAsync(new(tasks) { CheckAssetUpdate = true, OnSuccess = () => answered = true });
    }

    /// Refusals are ignored. Any other failure leads to the title.
    IEnumerator RequestParallel(List<ApiTask> tasks)
    {
        answered = false;
        return NetworkManager.I.RequestParallelAsync(new(tasks)
        {
            CheckAssetUpdate = true,
            OnSuccess = () => answered = true,
            OnError = error =>
            {
                // An error that wasn't shown to the player counts as answered, and the home screen
                // continues with the data it has. A shown one stops the sequence.
                answered = !error.Shown;
                Log.Error($"Home didn't get all its data: {error.Code}");
            },
        });
    }

    static Wait Apologise(Apology apology) =>
        OkCancelDialog.Ask(new() { title = apology.title, description = apology.message, cancelButton = null });

    /// <summary>
    /// The banners come last and in the background. Their request doesn't touch answered, so a
    /// failure doesn't affect the sequence.
    /// </summary>
    IEnumerator LateInitialize()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.Seconds(TimeBeforeBanners);
        yield return NetworkManager.I.RequestBackgroundAsync(new(new MypageBannerTask()));
    }
}
