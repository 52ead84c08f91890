/*
 * Flattens the bundle lists of the categories into lookup tables, so that a resource path, a
 * bundle path or the path of a contained file leads to its AssetInformation. InitTables has to run
 * after categoryManifests is filled and again after it changes, because the queries read only the
 * tables. The download lists are filtered from the table by bundle path, so a bundle that was
 * refused there appears in none of them.
 */
namespace Quorvin.Asset;

/// Everything that the asset server offers for one version of the assets.
public sealed class UnifiedManifest
{
    public IndexManifest indexManifest = new();
    public List<CategoryManifest> categoryManifests = [];

    readonly Dictionary<string, AssetInformation> resourceNameToAssetInfoTable = [], bundlePathToAssetInfoTable = [], originPathToAssetInfoTable = [];
    readonly Dictionary<string, string> resourcePathToOriginPathTable = [];

    public IReadOnlyDictionary<string, AssetInformation> BundlePathToAssetInfoTable => bundlePathToAssetInfoTable;
    public IReadOnlyDictionary<string, string> ResourcePathToOriginPathTable => resourcePathToOriginPathTable;

    /// The bundles by the paths of the files in them.
    public IReadOnlyDictionary<string, AssetInformation> OriginPathToAssetInfoTable => originPathToAssetInfoTable;

    public void InitTables()
    {
        // An empty manifest returns before the tables are cleared, so whatever an earlier call
        // built stays in use.
        if (categoryManifests.Count == 0)
        {
            Log.Error("The manifest is empty");
            return;
        }
        resourceNameToAssetInfoTable.Clear();
        bundlePathToAssetInfoTable.Clear();
        originPathToAssetInfoTable.Clear();
        resourcePathToOriginPathTable.Clear();
        foreach (var info in categoryManifests.SelectMany(category => category.infoList))
        {
            // Must come first: AddAssetInformationTable asks the bundle for original paths, and
            // those come from the dictionary built here.
            info.CreatePathDictionary();
            AddAssetInformationTable(info);
        }
    }

    // When several bundles contain a path, the first one counts. Sounds are found only by their bundles.
    void AddAssetInformationTable(AssetInformation info)
    {
        // The category and name come from the manifest and become a file path, so a bundle whose
        // path leaves the save folder enters no table and can't be looked up or listed for
        // download.
        if (FolderBounds.Inside(AssetBundleRuntimeSettings.AssetSavePath, info.AssetBundlePath) == null)
        {
            Log.Error($"[UnifiedManifest] '{info.AssetBundlePath}' leads out of the asset folder");
            return;
        }
        if (info.category != "sound")
        {
            // Apart from sounds, a bundle without resource paths is left out entirely, even from
            // the table by bundle path.
            if (info.resourcePaths.Count == 0) return;
            foreach (string file in info.originalPaths) originPathToAssetInfoTable.TryAdd(file, info);
            foreach (string path in info.resourcePaths)
            {
                resourceNameToAssetInfoTable.TryAdd(path, info);
                resourcePathToOriginPathTable.TryAdd(path, info.ResourcePathToOriginalPath(path));
            }
        }
        bundlePathToAssetInfoTable.TryAdd(info.AssetBundlePath, info);
    }

    /// Empty for an unknown path.
    public string GetAssetBundlePath(string resourcePath) => resourceNameToAssetInfoTable.GetValueOrDefault(resourcePath)?.AssetBundlePath ?? "";

    /// <summary>
    /// Unknown paths are dropped and each bundle is named once: three paths, two in bundle "a/x"
    /// and one unknown, give just "a/x". Null gives an empty list.
    /// </summary>
    public List<string> GetAssetBundlePath(IEnumerable<string>? resourcePaths) =>
        [.. (resourcePaths ?? []).Select(GetAssetBundlePath).Where(path => path != "").Distinct()];

    /// <summary>
    /// Goes one level deep: dependencies of the dependencies are not followed. An unknown bundle
    /// adds nothing.
    /// </summary>
    public List<string> GetDependingBundles(IEnumerable<string> bundlePaths) =>
        [.. bundlePaths.SelectMany(path => bundlePathToAssetInfoTable.GetValueOrDefault(path)?.dependings ?? []).Distinct()];

    public List<AssetInformation> GetMasterDataAssetInfo() => OfCategory("master");
    public List<AssetInformation> GetTutorialAssetInfo() => OfCategory("tutorial");
    public List<AssetInformation> GetTipsComicAssetInfo() => OfCategory("tipscomic");

    List<AssetInformation> OfCategory(string category) => [.. bundlePathToAssetInfoTable.Values.Where(info => info.category == category)];

    /// The common download: everything that is not fetched on demand, the common sounds, and files that are installed already.
    public List<AssetInformation> GetBulkDownloadAssetInfo() =>
    [
        .. bundlePathToAssetInfoTable.Values.Where(info => !GameDefine.IsOnDemandDownloadCategory(info.category)),
        .. GameDefine.IsOnDemandDownloadCategory("sound") ? GetBulkDownloadSoundInfo() : [],
        .. GetDownloadedOnDemandAssetInfo(),
    ];

    public IEnumerable<AssetInformation> GetBulkDownloadSoundInfo() =>
        bundlePathToAssetInfoTable.Values.Where(info => info.category == "sound"
            && !info.name.StartsWith(GameDefine.CardVoicePrefix, StringComparison.Ordinal));

    public IEnumerable<AssetInformation> GetDownloadedOnDemandAssetInfo() =>
        bundlePathToAssetInfoTable.Values.Where(info => GameDefine.IsOnDemandDownloadCategory(info.category) && File.Exists(info.FilePath));
}
