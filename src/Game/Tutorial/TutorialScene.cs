/*
 * Chains the steps of a new player's start, from the account to the end of the tutorial.
 * SceneStart picks the entry point from the progress in its argument. Steps that the server
 * records go through Manager.PassageCheckPoint, so what follows them waits for its confirmation.
 * The downloads run beside this: part A during the opening film, part B from the first match on,
 * and the rest during the first story. Where the player can't go on without part A or B, it is
 * brought to the foreground.
 */
using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Match;
using Quorvin.PlayProfileVoice;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// Leads a new player through the start of the game: an account, the terms, the first data, the opening
/// film, the first story and the names. Other screens return here with the next step.
[SceneManifest("Tutorial", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TutorialScene : SceneBase<TutorialScene, TutorialScene.Argument>
{
    /// The next step. Without an argument there is no account yet.
    public sealed record Argument(TutorialProgress progress);

    const string FirstStory = "EpisodeScript/ep201_first_game";

    [Layout] readonly RegisterPlayerData registerPlayer = null!;
    [Layout] readonly SceneObject bg = null!;
    [Layout] readonly TutorialMovie tutorialMovie = null!;
    [Layout] readonly FirstVictory firstVictory = null!;
    [Layout] readonly AssetDownloadProgressBar assetDownloadProgressBar = null!;

    static TutorialManager Manager => TutorialManager.I;

    /// <summary>
    /// Left empty, so the back key does nothing in this scene.
    /// </summary>
    public override void SceneBackKeyDelegate() { }

    public override void Unmask()
    {
        base.Unmask();
        if (TutorialData.IsTutorialProgress(TutorialProgress.OpeningAnimation_2)) AudioManager.I.StopBgm();
    }

    protected override void SceneStart(Argument? argument)
    {
        registerPlayer.Object.Active = false;
        assetDownloadProgressBar.Object.Active = false;
        switch (argument?.progress)
        {
            case null:
                HomeCharacterVoiceSettings.SetDefault();
                RegisterUser();
                break;
            case TutorialProgress.MatchPartACompleted:
                AfterMatchA();
                break;
            // The names come after the first story, so if they haven't been asked for, the story
            // is still due. This guarded case has to stand before the plain one, which would cover
            // it.
            case TutorialProgress.OpeningAnimation_2 when !TutorialData.IsAskedForNames():
                BeginFirstStory();
                break;
            case TutorialProgress.OpeningAnimation_2:
                Manager.SwitchDownloadToForeground(TutorialManager.DownloadPart.PartB, AskForNames);
                break;
            case TutorialProgress.TutorialGatcha:
                AskForNames();
                break;
            case TutorialProgress.CharacterGiftDone:
                Finish();
                break;
            // Other values, such as DownloadCompleted after an interruption, begin again with the
            // manifest and the terms.
            default:
                Begin();
                break;
        }
    }

    // If only the second request fails, the existing account is used. If its key was lost on the way, the same request returns the same account.
    public void RegisterUser()
    {
        var register = new RegisterTask();
        Send(register, LogIn);

        void LogIn()
        {
            // The request succeeded but left no registered account. A blank error leads into the
            // same retry path as a failed request.
            if (AuthUtil.IsRegistered()) Send(new UserTask(), Begin);
            else TutorialManager.TellAndRetry(new(), () => Send(register, LogIn));
        }
    }

    static void Send(ApiTask task, Action then) => NetworkManager.I.Connect(new(task)
    {
        OnSuccess = then,
        OnError = error => TutorialManager.TellAndRetry(error, () => Send(task, then)),
    });

    /// <summary>
    /// The loading screen is opened by hand, so both outcomes of the manifest download have to
    /// dispose of it, or it would stay over the dialogs that follow.
    /// </summary>
    void Begin() => Manager.PassageCheckPoint(TutorialProgress.DownloadCompleted, () =>
    {
        var loading = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        AssetBundleManager.DownloadManifest(() =>
        {
            loading.Dispose();
            TutorialData.Init();
            AskForTerms();
        }, e =>
        {
            loading.Dispose();
            AssetBundleManager.DefaultErrorAction()(e);
        });
    });

    /// <summary>
    /// Terms that were accepted earlier aren't shown again. A refusal is filtered out below, so the
    /// start goes on only after an agreement.
    /// </summary>
    void AskForTerms()
    {
        if (TutorialData.GetAgreeTerms())
        {
            Prepare();
            return;
        }
        TermsOfServiceDialog.OpenAsObservable(AskForTerms).Where(agreed => agreed).Subscribe(_ =>
        {
            TutorialData.SetAgreeTerms();
            Prepare();
        });
    }

    void Prepare() => Manager.PassageCheckPoint(TutorialProgress.TermsOfService, () => Run(FirstDownload()));

    /// <summary>
    /// Each Wait.For holds the coroutine until its download calls done. The tables and the asset
    /// list have therefore arrived before the user is seeded and part A begins.
    /// </summary>
    IEnumerator FirstDownload()
    {
        yield return Wait.For(done => AssetBundleManager.DownloadMasterData(done, loadingScreenType: LoadingScreen.ScreenType.Transparent));
        yield return Wait.For(done => AssetBundleManager.DownloadTutorialAssetList(done, loadingScreenType: LoadingScreen.ScreenType.Transparent));
        Log.Info("The tables are here");
        WebImageCacheHelper.ClearExpiredWebImageCaches();
        yield return WebImageBulkDownloaderWithCache.DownloadWebAssets(null);
        Log.Info("The web pictures are here");
        NetworkManager.I.Connect(new(new ConstantsTask()) { EnableLoadingScreen = false });
        Manager.SeedUser();
        Manager.StartBackgroundDownload(TutorialManager.DownloadPart.PartA, () =>
        {
            // The download can outlive the scene, whose objects must not be touched then.
            // Otherwise its end makes the film skippable while it is still playing.
            if (!this.Alive()) return;
            assetDownloadProgressBar.Object.Active = false;
            tutorialMovie.SetSkipButtonActive(true);
        });
        bg.Active = false;
        PlayOpening();
    }

    void PlayOpening()
    {
        // While part A is loading, the bar follows it and the film starts without its skip button.
        // Without a running download there is nothing to wait for, and skipping is allowed from
        // the start.
        var download = AssetBundleManager.GetBackgroundDownloadInfo($"{TutorialManager.DownloadPart.PartA}");
        if (download != null) assetDownloadProgressBar.Follow(download);
        tutorialMovie.PlayMovieOpening(() =>
        {
            assetDownloadProgressBar.Object.Active = false;
            bg.Active = true;
            Manager.SwitchDownloadToForeground(TutorialManager.DownloadPart.PartA, () =>
            {
                // Started only when part A is complete, so that the two don't load at the same
                // time.
                Manager.StartBackgroundDownload(TutorialManager.DownloadPart.PartB);
                PartAGameScene();
            });
        }, skipEnable: download == null);
    }

    /// The first match, with a team that is lent to the player.
    public static void PartAGameScene() => Manager.PassageCheckPoint(TutorialProgress.MatchPartAStart, () =>
    {
        if (!Manager.LendTeam(TutorialDedicatedData.Type.PlayerCharactersA, TutorialDedicatedData.Type.PlayerOrderA)
            || TutorialDedicatedData.Get<MatchDetail>(TutorialDedicatedData.Type.PreviousMatchConfirmation1st) is not { } match)
        {
            // Without the girls, the line-up or the match record, the match is passed over as if
            // it had been played. AfterMatchA copes with a missing match.
            ChangeScene(new(TutorialProgress.MatchPartACompleted));
            return;
        }
        MatchConfirmationScene.ChangeScene(new()
        {
            opponent = match.GetOpponentMatchConfirmationUser(),
            stadiumId = match.stadiumId,
            weather = match.weather,
            matchType = MatchCommon.MatchType.Main,
            argMain = new() { matchGradeEvaluateGroupId = (uint)(MatchCommon.GetCurrentYouthRankConfig(Player.User.User)?.matchGradeEvaluateGroupId ?? 0) },
        });
    });

    void AskForNames()
    {
        registerPlayer.Object.Active = true;
        registerPlayer.InitData(Manager.MeetTeam);
    }

    void AfterMatchA() => Manager.PassageCheckPoint(TutorialProgress.MatchPartACompleted, () =>
    {
        var match = Match.Context.GameData;
        List<Match.Data.Inning> played = match?.innings ?? [];
        // Reads the sign of the last at-bat of the last inning: after innings with 3, 4 and 2
        // at-bats, that is the second one of the third inning. If nothing was played, or the last
        // inning has no at-bats, it is null. Innings and sign are both read before the match is
        // left.
        var lastSign = played is [.., { atBats: [.., var last] }] ? match!.OrderTally.SignFor(last) : null;
        Match.Context.Leave();      // there is no result screen that would do this
        bg.Active = false;
        tutorialMovie.PlayMovieMatchPartA(() => ShowFirstResult(played, lastSign));
        // Has to follow the start of the film, because IsComing is true only while the film's root
        // is active. Started earlier, the cover could vanish after one frame.
        Run(Uncover());
    });

    // The last picture of the match stays until the film begins.
    IEnumerator Uncover()
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.TutorialWhite);
        // Waits at least one frame, then until the film is playing. A film that can't be prepared
        // hides its root again, which also ends the loop, and the cover is removed on leaving the
        // method.
        do yield return null;
        while (tutorialMovie.IsComing);
    }

    /// <summary>
    /// If the data for the ending is missing, the victory is left out and the tutorial continues.
    /// Otherwise GoOn runs as the follow-up of the victory.
    /// </summary>
    void ShowFirstResult(List<Match.Data.Inning> played, Model.Master.Tactic? lastSign)
    {
        Match.Context.GameData = Manager.GetFirstEnding(played);
        if (Match.Context.GameData == null) GoOn();
        else firstVictory.Enter(lastSign, GoOn);

        void GoOn() => Manager.PassageCheckPoint(TutorialProgress.OpeningAnimation_2, () =>
        {
            // The ending stays in the context while a failed report is repeated, and goes only
            // after the confirmation.
            Match.Context.Clear();
            BeginFirstStory();
        });
    }

    void BeginFirstStory() => Manager.PassageCheckPoint(TutorialProgress.TutorialGatcha, () =>
    {
        bg.Active = true;
        Manager.SwitchDownloadToForeground(TutorialManager.DownloadPart.PartB, () =>
        {
            Manager.StartBackgroundDownload(TutorialManager.DownloadPart.Remained);
            PlayFirstStory();
        });
    });

    // Asks for the names after the story.
    static void PlayFirstStory() => DirarorevMainScene.ChangeScene(new DirarorevParameter
    {
        File = FirstStory,
        EnableSkipAll = true,
        NextSceneIntent = CreateIntent(new(TutorialProgress.TutorialGatcha)),
    }, SceneOption.Additive);

    /// <summary>
    /// The end is reported only after the bulk download, so an interrupted download doesn't leave a
    /// player who counts as finished but lacks assets.
    /// </summary>
    void Finish()
    {
        bg.Active = true;
        AssetBundleManager.BulkDownloadAssets(() => Manager.PassageCheckPoint(TutorialProgress.ProgressCompleted, () =>
        {
            // From here on the player has her own school, and the tutorial's data is removed.
            Player.Clear();
            MyPageScene.ChangeScene();
        }), loadingScreenType: LoadingScreen.ScreenType.AssetDownload);
    }
}
