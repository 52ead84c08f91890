/*
 * Offers help, legal texts, account transfer and cache clearing from the title. OnCreated connects
 * the buttons once, and Show decides which of them are visible. Buttons that open another scene go
 * through StartMasterDataDownload, which the title's banners use as well, because the data may not
 * be loaded before the login. Clearing the cache goes from ClearCache through AskForClearing to
 * Clear.
 */
using System.Collections;
using Quorvin.GUI.ExternalLink;
using Quorvin.Scene.MatchConfirmation;
using R3;

namespace Quorvin.Scene;

/// Help for players who can't log in, or don't want to yet.
public sealed class TitleSupportMenuDialog : DialogBase<TitleSupportMenuDialog>
{
    [Layout] readonly Button
        informationButton = null!, contactButton = null!, termsButton = null!, privacyPolicyButton = null!, licenseButton = null!,
        changeDeviceButton = null!, zellLinkButton = null!, clearCacheButton = null!, closeButton = null!;

    protected override void OnCreated()
    {
        informationButton.OnOneClick(() =>
        {
            CrashService.LogEvent("AnnouncementLog", "From", "Title");
            StartMasterDataDownload(() => AnnouncementScene.ChangeScene(new()));
        });
        contactButton.OnOneClick(ContactUrlHelper.OpenContactUrlWithConfirmation);
        // The address opens only if the player agrees to leave the game.
        termsButton.OnOneClick(() => ExternalLink.OpenURLConfirmation(yes => { if (yes) ExternalLink.OpenURL(GameDefine.TermsOfServiceUrl); }));
        privacyPolicyButton.OnOneClick(() => TitleSupportRuleDialog.Open(TitleSupportRuleDialog.RuleType.PrivacyPolicy));
        licenseButton.OnOneClick(() => TitleSupportRuleDialog.Open(TitleSupportRuleDialog.RuleType.License));
        changeDeviceButton.OnOneClick(() => StartMasterDataDownload(() => ModelChangeInputScene.ChangeScene()));
        zellLinkButton.OnOneClick(() => StartMasterDataDownload(() => ZellDataLinkScene.ChangeScene()));
        clearCacheButton.OnOneClick(ClearCache);
        closeButton.OnOneClick(Close);
    }

    public override void Show()
    {
        // Announcements and contact appear only once the tutorial is finished.
        informationButton.Object.Active = contactButton.Object.Active = TutorialData.GetTutorialFinished();
        changeDeviceButton.Object.Active = !GameDefine.IsPrerelease;
        // Needs a user id, so a device without an account doesn't offer it; a prerelease hides it
        // even with one.
        clearCacheButton.Object.Active = AuthUtil.GetUserId() != "" && !GameDefine.IsPrerelease;
    }

    /// Loads the tables and lists that screens need before the login.
    public static void StartMasterDataDownload(Action onAssetDownloadCompleted)
    {
        // Both endings dispose of this handler: the last download before it runs the action, and
        // Fail before it reports the error. A path that forgot it would leave the loading screen
        // up.
        var loading = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        // Each download starts in the callback of the one before: manifest, master data, asset
        // list. The first failure breaks the chain, so the action runs only if all three succeed.
        AssetBundleManager.DownloadManifest(() => AssetBundleManager.DownloadMasterData(() => AssetBundleManager.DownloadTutorialAssetList(() =>
        {
            loading.Dispose();
            onAssetDownloadCompleted();
        }, Fail), Fail), Fail);

        void Fail(Exception e)
        {
            loading.Dispose();
            AssetBundleManager.DefaultErrorAction()(e);
        }
    }

    // An interrupted match can't be resumed without its data, so it is deleted, but only after both confirmations.
    void ClearCache()
    {
        // A restorable match adds a warning before the usual question, making two confirmations
        // instead of one. A no to either changes nothing.
        if (MatchRestoreManager.MatchRestorable)
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreBeforeCacheClearConfirmDescription"))
                .Where(yes => yes).Subscribe(_ => AskForClearing());
        else AskForClearing();
    }

    void AskForClearing() => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("TitleCacheClearConfirmTitle"),
        description = Localize.I.Get("TitleCacheClearConfirmBody"),
        okButton = OkCancelDialog.ButtonParameter.Ok(Localize.I.Get("DialogRun")) with { color = OkCancelDialog.ButtonColor.Yellow },
    }).Where(yes => yes).Subscribe(_ =>
    {
        // Backups go before the cache does, so that no match is offered whose data has been
        // cleared.
        MatchRestoreManager.DeletedAllBackup();
        Run(Clear());
    });

    static IEnumerator Clear()
    {
        yield return ClearAssetCache.Process();
        // Shown only after Process has ended, since the sequence waits for it.
        DialogUtil.ShowOkDialog(Localize.I.Get("TitleCacheClearCompleteHeader"), Localize.I.Get("TitleCacheClearCompleteBody"));
    }
}
