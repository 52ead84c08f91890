/*
 * Serves downloads that the player waits for, one at a time through a single shared
 * DownloadInformation. The public methods differ in how they choose bundles, and pass that choice
 * as a function to Download, which checks the manifest, drops current files and then starts,
 * queues or completes the request. The shared coroutine ends in OnCompleted or OnFailed. Both lead
 * to End, which frees the slot and starts waiting requests, unless the player chooses to retry.
 */
using R3;
using ScreenType = Quorvin.GUI.LoadingScreen.ScreenType;

namespace Quorvin.Manager;

/// Downloads that the player waits for. One runs at a time; the next begins when it has ended or failed.
public static partial class AssetBundleManager
{
    /// <summary>
    /// The numbers are padded with zeros: image id 1234 gives "card/card_0001234.bndl".
    /// </summary>
    const string
        CardAssetPathTemplate = "card/card_{0:D7}.bndl",
        CardLayoutPathTemplate = "cardlayout/cardlayout_card_{0:D7}_layout.bndl",
        VoiceCharacterPathTemplate = "sound/voice_character_{0:D6}.acb";

    static readonly PerWorld<DownloadInformation> foregroundInfo = new(() => new());
    /// <summary>
    /// Holds whole requests, not file lists. Each looks up its files again when its turn comes, so
    /// files that an earlier run fetched are not downloaded twice.
    /// </summary>
    static readonly PerWorld<Queue<Action>> WaitingRuns = new(() => new());
    /// <summary>
    /// Stays true while the player is asked about a retry, so no waiting request can overwrite
    /// Foreground in the meantime.
    /// </summary>
    static readonly PerWorld<bool> IsForegroundBusy = new(() => false);

    /// The current foreground download. The loading screen's gauge shows its sizes.
    public static DownloadInformation Foreground => foregroundInfo.Value;

    public static void DownloadAssetBundlesByBundleNames(IReadOnlyCollection<string>? bundleNames, Action? onCompletedCallback = null,
        Action<Exception>? onErrorCallback = null, ScreenType? loadingScreenType = null)
    {
        if (bundleNames is { Count: > 0 })
            Download(() => Find(bundleNames), onCompletedCallback, onErrorCallback, loadingScreenType);
        else (onErrorCallback ?? DefaultErrorAction())(new ArgumentException("There is no bundle to download"));
    }

    /// Includes the bundles that these depend on.
    public static void DownloadAssetBundlesByResourcePaths(IReadOnlyCollection<string>? resourcePaths, Action? onCompletedCallback = null,
        Action<Exception>? onErrorCallback = null, ScreenType? loadingScreenType = null)
    {
        if (resourcePaths is not { Count: > 0 })
        {
            (onErrorCallback ?? DefaultErrorAction())(new ArgumentException("There is no file to download"));
            return;
        }
        // Manifest is not null inside this function, because Download checks IsManifestEnabled
        // before it calls it.
        Download(() =>
        {
            var bundles = Manifest!.GetAssetBundlePath(resourcePaths);
            return Find(bundles.Union(Manifest.GetDependingBundles(bundles)));
        }, onCompletedCallback, onErrorCallback, loadingScreenType);
    }

    public static void BulkDownloadAssets(Action? onCompletedCallback = null, Action<Exception>? onErrorCallback = null,
        ScreenType? loadingScreenType = null) =>
        Download(() => Manifest!.GetBulkDownloadAssetInfo(), onCompletedCallback, onErrorCallback, loadingScreenType);

    public static void DownloadMasterData(Action? onCompletedCallback = null, Action<Exception>? onErrorCallback = null,
        ScreenType? loadingScreenType = null) =>
        Download(() => Manifest!.GetMasterDataAssetInfo(), onCompletedCallback, onErrorCallback, loadingScreenType);

    public static void DownloadTutorialAssetList(Action? onCompletedCallback = null, Action<Exception>? onErrorCallback = null,
        ScreenType? loadingScreenType = null) =>
        Download(() => Manifest!.GetTutorialAssetInfo(), onCompletedCallback, onErrorCallback, loadingScreenType);

    /// Downloads cards, their layouts and their voices.
    public static void DownloadCharacterAssetsByCharacterIds(IEnumerable<int> characterIds, Action? onCompletedCallback = null,
        Action<Exception>? onErrorCallback = null,
        ScreenType? loadingScreenType = null)
    {
        // Ids without a character in the master data are dropped.
        var characters = characterIds.Select(Master.Character.Get).OfType<Model.Master.Character>().ToList();
        // The game can draw many cards without a download.
        string[] names =
        [
            .. characters.Select(character => string.Format(CardLayoutPathTemplate, character.imageId))
                .Concat(characters.Select(character => string.Format(CardAssetPathTemplate, character.imageId)))
                .Concat(characters.Select(character => string.Format(VoiceCharacterPathTemplate, character.soundId)))
                .Distinct().Where(name => Manifest?.BundlePathToAssetInfoTable.ContainsKey(name) == true),
        ];
        // Nothing to fetch counts as success here, whereas DownloadAssetBundlesByBundleNames
        // reports an empty list as an error.
        if (names.Length == 0) onCompletedCallback?.Invoke();
        else DownloadAssetBundlesByBundleNames(names, onCompletedCallback, onErrorCallback, loadingScreenType);
    }

    /// Downloads what the player's cards need. Null when there is nothing to download.
    public static Wait? UpdateCharacterAssets(ScreenType screen = ScreenType.AssetDownload)
    {
        if (!IsManifestEnabled || !Player.Character.IsValid() || Master.Character.IsNull) return null;
        // Must be set before the call, since the callback can run during it when all files are
        // current. The method then returns null instead of a wait.
        bool downloading = true;
        DownloadCharacterAssetsByCharacterIds(Player.Character.GetNeedAssetDownloadCharacters(), () => downloading = false, e =>
        {
            // Cleared on failure too, or the caller would wait forever.
            downloading = false;
            DefaultErrorAction()(e);
        }, screen);
        return downloading ? Wait.While(() => downloading) : null;
    }

    static void Download(Func<IEnumerable<AssetInformation>> find, Action? onCompleted, Action<Exception>? onError,
        ScreenType? loadingScreenType)
    {
        onError ??= DefaultErrorAction();
        if (!IsManifestEnabled)
        {
            // The slot has not been taken yet, so End is not needed.
            HandleException(new ManifestNotInitializedException(), onError);
            return;
        }
        var needed = find().Where(info => !info.IsCurrent).ToList();
        // A request whose files are all current completes at once, even while another download is
        // running.
        if (needed.Count == 0) onCompleted?.Invoke();
        else if (IsForegroundBusy.Value)
            WaitingRuns.Value.Enqueue(() => Download(find, onCompleted, onError, loadingScreenType));
        else
        {
            IsForegroundBusy.Value = true;
            // Begin adds up the file sizes, so it has to come before the storage check.
            Foreground.Begin(needed, onCompleted, onError);
            // The slot is already taken at this point. The failure goes through End, or later
            // requests would stay in the queue forever.
            if (AssetFileUtil.HasEnoughStorage(Foreground.CurrentTotalDownloadSizeMB)) StartCurrentDownload(loadingScreenType);
            else HandleException(new StorageCapacityException(), e => End(() => onError(e)));
        }
    }

    /// <summary>
    /// Used for the first start and for each retry. The queue in Foreground keeps the files that
    /// are still to come, so a retry does not call Begin again.
    /// </summary>
    static void StartCurrentDownload(ScreenType? loadingScreenType)
    {
        // On a retry the handler of the failed attempt is still open.
        Foreground.loadingHandler?.Dispose();
        Foreground.loadingScreenType = loadingScreenType;
        Foreground.loadingHandler = loadingScreenType is { } type ? ModalScreenManager.I.GetLoadingHandler(type) : null;
        // Paired with the release in OnCompleted or OnFailed; a retry acquires it anew.
        WakeLockUtil.Acquire();
        Foreground.downloadDisposable = World.Current.Sequences.Run(DownloadCoroutine(Foreground, OnCompleted, OnFailed));
    }

    /// <summary>
    /// End comes last because its callback may start another download, which replaces the contents
    /// of Foreground. By then the hashes are saved and the loading screen is gone.
    /// </summary>
    static void OnCompleted()
    {
        WakeLockUtil.Release();
        AssetFileUtil.UnloadAllUnusedAssetBundles();
        AssetCacheUtil.SaveHashes();
        HideLoading();
        NotifyAssetBundleUpdated();
        End(Foreground.onCompleteCallbackForRetry);
    }

    static void OnFailed(Exception e)
    {
        WakeLockUtil.Release();
        // If a retry is offered, the loading screen and the slot are kept until the player
        // answers. Only giving up hides the screen and ends the run.
        HandleException(e, error =>
        {
            HideLoading();
            End(() => Foreground.onErrorCallbackForRetry?.Invoke(error));
        }, RetryCurrentDownload);
    }

    /// Continues with the batch that failed.
    public static void RetryCurrentDownload() => StartCurrentDownload(Foreground.loadingScreenType);

    static void HideLoading()
    {
        Foreground.loadingHandler?.Dispose();
        Foreground.loadingHandler = null;
        // Cleared only when the run is over, as RetryCurrentDownload reads it to show the same
        // screen again.
        Foreground.loadingScreenType = null;
    }

    static void End(Action? callback)
    {
        // Freed before the callback, so that a download started there runs at once, ahead of the
        // waiting ones.
        IsForegroundBusy.Value = false;
        try { callback?.Invoke(); }
        finally { while (!IsForegroundBusy.Value && WaitingRuns.Value.TryDequeue(out var next)) next(); }
    }

    /// Offers a retry where it makes sense. Otherwise, or when the player declines or the question closes with its screen, calls the error callback.
    public static void HandleException(Exception ex, Action<Exception>? onErrorCallback, Action? retry = null)
    {
        // GetResult also logs the error, so this happens even when no dialog appears.
        var (dialogArgument, isRetryable) = AssetDownloadError.GetResult(ex);
        if (isRetryable && retry != null)
            OkCancelDialog.Ask(dialogArgument, again =>
            {
                if (again) retry();
                else onErrorCallback?.Invoke(ex);
            }, createDialogOnLoadingScreen: true);
        else onErrorCallback?.Invoke(ex);
    }

    /// Shows the error and goes back to the title.
    public static Action<Exception> DefaultErrorAction() => static ex =>
        OkCancelDialog.OpenAsObservable(AssetDownloadError.GetResult(ex).dialogArgument, createDialogOnLoadingScreen: true)
            .Subscribe(_ => TitleScene.ChangeScene());
}
