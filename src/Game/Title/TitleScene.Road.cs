/*
 * Leads a logged-in player from the title into the game. OnReceiveTutorialProgress picks one of
 * two sequences: ProcessTutorialProgressAsync loads what the tutorial needs and hands over to
 * TutorialManager, while ProcessLoadHomeAsync updates the assets and the title animation. The
 * latter either restarts the title or calls GoToMyPage, which settles an interrupted match before
 * the home screen opens.
 */
using System.Collections;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// The way from the title into the game: new data, an unfinished tutorial or match, and the home screen.
public sealed partial class TitleScene
{
    void OnReceiveTutorialProgress() => Run(TutorialData.GetTutorialFinished() ? ProcessLoadHomeAsync() : ProcessTutorialProgressAsync());

    IEnumerator ProcessTutorialProgressAsync()
    {
        if (TutorialData.IsOldTutorialResetTarget())
        {
            bool confirmed = false;
            yield return ShowTutorialResetNotice(yes => confirmed = yes);
            if (!confirmed) yield break;
            yield return NetworkManager.I.RequestSerialAsync(new(new TutorialResetTask()));
        }
        // The loading screen is released at the end of this block, before TutorialManager takes
        // over with its own download or recovery.
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent))
        {
            yield return Wait.For(done => AssetBundleManager.DownloadManifest(done, null));
            yield return Wait.For(done => AssetBundleManager.DownloadMasterData(done));
            yield return Wait.For(done => AssetBundleManager.DownloadTutorialAssetList(done));
            WebImageCacheHelper.ClearExpiredWebImageCaches();
            yield return Wait.For(done => World.Sequences.Run(WebImageBulkDownloaderWithCache.DownloadWebAssets(done)));
        }
        // RecoveryProgress runs in both cases. Unless the progress is exactly DownloadCompleted,
        // part A is downloaded first and RecoveryProgress is its callback.
        if (Player.TutorialProgress.GetRecoveryProgressEnum() == TutorialProgress.DownloadCompleted) TutorialManager.I.RecoveryProgress();
        else TutorialManager.I.StartAssetDownload(TutorialManager.DownloadPart.PartA, TutorialManager.I.RecoveryProgress);
    }

    /// <summary>
    /// The notice can only be answered with OK, because it has no cancel button and the back key is
    /// off.
    /// </summary>
    static Wait ShowTutorialResetNotice(Action<bool> then) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get("TutorialResetConfirmTitle"),
        description = Localize.I.Get("TutorialResetConfirmDescription"),
        backKeyEnable = false,
        okButton = OkCancelDialog.ButtonParameter.Ok(),
        cancelButton = null,
    }, then);

    IEnumerator ProcessLoadHomeAsync()
    {
        // The manifest comes before the checks for updates below, which decide whether there is
        // anything to download.
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent))
            yield return Wait.For(done => AssetBundleManager.DownloadManifest(done, null));
        WebImageCacheHelper.ClearExpiredWebImageCaches();
        bool needToUpdateBulkAssets = AssetBundleManager.HasUpdateAsset() || AssetBundleManager.HasUpdateMasterData();
        if (!needToUpdateBulkAssets && !LimitedTitleAnimation.ShouldDownloadNewAnimation())
        {
            GoToMyPage();
            yield break;
        }
        // Held until the sequence ends, by whichever way, so the screen stays covered between the
        // separate downloads.
        using var loading = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        if (needToUpdateBulkAssets)
        {
            yield return Wait.For(done => AssetBundleManager.DownloadMasterData(done, loadingScreenType: LoadingScreen.ScreenType.AssetDownload));
            yield return Wait.For(done => AssetBundleManager.BulkDownloadAssets(done, loadingScreenType: LoadingScreen.ScreenType.AssetDownload));
        }
        // The new data may contain a different title animation.
        if (LimitedTitleAnimation.ShouldDownloadNewAnimation())
            yield return LimitedTitleAnimation.DownloadNewAnimation(downloaded =>
            {
                if (downloaded) Log.Info("A new title film has come");
            });
        // The title remembers the path of the animation it is showing. If another one is playable
        // now, the title restarts to show it, and the player has to tap start again.
        if (LimitedTitleAnimation.GetPlayableAnimationPath() != currentTitleAnimation) ChangeScene();
        else GoToMyPage();
    }

    /// <summary>
    /// The cases are tested from worst to best. A damaged match is given up and the player stays at
    /// the title; an expired one is reported before going home; a restorable one is offered.
    /// Without a match the way home is direct.
    /// </summary>
    void GoToMyPage()
    {
        if (GivesUpDamagedMatch()) return;
        if (MatchRestoreManager.GiveUpWhenExpired())
            DialogUtil.ShowOkDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreConfirmExpiredDescription"), GoHome);
        else if (!MatchRestoreManager.MatchRestorable) GoHome();
        else OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("MatchRestoreConfirmTitle"),
            description = Localize.I.Get("MatchRestoreConfirmDescription"),
            backKeyEnable = false,
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("MatchRestoreConfirmOk")),
            cancelButton = OkCancelDialog.ButtonParameter.Cancel(Localize.I.Get("MatchRestoreConfirmCancel")),
        }).Subscribe(goesOn =>
        {
            if (goesOn) RestoreMatch();
            else GoHome();
        });

        static void GoHome()
        {
            // Entering the home screen ends the chance to resume: declining the offer deletes the
            // backup as well.
            MatchRestoreManager.DeletedAllBackup();
            MyPageScene.ChangeScene();
        }
    }
}
