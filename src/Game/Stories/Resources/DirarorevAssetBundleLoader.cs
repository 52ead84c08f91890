/*
 * Works out which bundles the scripts need, downloads them and waits for the end. Errors end the
 * wait as well and set Failed, after which the main scene is told.
 */
using System.Collections;

namespace Quorvin.Dirarorev;

/// Downloads the missing assets of a drama, behind a loading screen.
public sealed class DirarorevAssetBundleLoader : Component
{
    /// The player has given up on the download.
    public bool Failed { get; private set; }

    public IEnumerator LoadOnDemand(IEnumerable<string> scripts)
    {
        // Without a manifest or any bundle in it, no loading screen appears.
        if (AssetBundleManager.Manifest is not { } manifest) yield break;
        var bundles = BundlesOf(DirarorevResourceListUtility.CreateResourceList(scripts), manifest);
        if (bundles.Count == 0) yield break;

        var manager = DirarorevManager.I!;
        manager.OnDemandLoadingHander = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OnDemandDownload);
        yield return Wait.For(done => AssetBundleManager.DownloadAssetBundlesByBundleNames(bundles, done, e =>
        {
            Log.Error($"[DirarorevAssetBundleLoader] {e.Message}");
            Failed = true;
            // Needed after an error too, or the coroutine would wait forever.
            done();
        }));
        // After a success the screen stays if the script has its own loadingShow command.
        if (Failed || !manager.HasLoadingShowCommand) manager.HideDownloadScreen();
        if (Failed) Get<DirarorevMainScene>()!.ResourceDownloadOnError();
    }

    /// Only bundles on the server. Everything else is included in the game.
    static List<string> BundlesOf(List<string> resources, UnifiedManifest manifest)
    {
        // Every name is tried as a cue sheet, pictures too. The manifest check at the end drops
        // paths that don't exist.
        var sheets = resources.SelectMany(name => new[] { $"sound/{name}.acb", $"sound/{name}.awb" });
        // The card 123 becomes "card/card_0000123.bndl".
        var cards = resources.Where(name => name.StartsWith(DirarorevResourceListUtility.SituationCardResourcePrefix))
            .Select(name => $"card/card_{name[DirarorevResourceListUtility.SituationCardResourcePrefix.Length..].PadLeft(7, '0')}.bndl");
        var others = manifest.GetAssetBundlePath(resources);
        return [.. others.Union(manifest.GetDependingBundles(others)).Union(sheets).Union(cards).Where(manifest.BundlePathToAssetInfoTable.ContainsKey)];
    }
}
