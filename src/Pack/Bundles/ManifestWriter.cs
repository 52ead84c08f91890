/*
 * Groups the bundles by category and turns them into compressed JSON. The served files must be in
 * their final state before the call, because their hash and length are read here.
 */
using Quorvin.Asset;

namespace Quorvin.Pack;

/// Lists the bundles of one language for the game.
static class ManifestWriter
{
    public static byte[] Write(IEnumerable<(Bundle Bundle, FileInfo Served)> bundles)
    {
        // Both lists below are made from this array, so a category and its manifest have the same
        // index.
        var categories = bundles.GroupBy(b => b.Bundle.Category).ToArray();
        return TextCompressionUtil.Compress(GameJson.Write(new UnifiedManifest
        {
            indexManifest = new() { categories = [.. categories.Select(category => category.Key)] },
            categoryManifests = [.. categories.Select(category => new CategoryManifest
            {
                infoList = [.. category.Select(b => Information(b.Bundle, b.Served))],
            })],
        }));
    }

    static AssetInformation Information(Bundle bundle, FileInfo served)
    {
        // Assets that are never requested by themselves are left out before both lists are made,
        // so that file and path stay at the same index.
        var named = bundle.Assets.Where(asset => asset.ResourcePath != "").ToList();
        return new()
        {
            category = bundle.Category,
            name = bundle.Name,
            hash = CommonUtil.CreateHash(served.FullName),
            fileSize = served.Length,
            originalPaths = named.ConvertAll(asset => asset.File),
            resourcePaths = named.ConvertAll(asset => asset.ResourcePath),
        };
    }
}
