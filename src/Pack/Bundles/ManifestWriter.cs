using System.Text.Json;

namespace Quorvin.Pack;

/// Lists the bundles of one language for the game.
static class ManifestWriter
{
    public static byte[] Write(IEnumerable<(Bundle Bundle, FileInfo Served)> bundles)
    {
        var categories = bundles.GroupBy(b => b.Bundle.Category).ToArray();
        return TextCompressionUtil.Compress(JsonSerializer.Serialize(new
        {
            indexManifest = new { categories = categories.Select(category => category.Key) },
            categoryManifests = categories.Select(category => new { infoList = category.Select(b => Information(b.Bundle, b.Served)) }),
        }));
    }

    static object Information(Bundle bundle, FileInfo served)
    {
        var named = bundle.Assets.Where(asset => asset.ResourcePath != "");
        return new
        {
            category = bundle.Category,
            name = bundle.Name,
            hash = CommonUtil.CreateHash(served.FullName),
            fileSize = served.Length,
            dependings = Array.Empty<string>(),
            originalPaths = named.Select(asset => asset.File),
            resourcePaths = named.Select(asset => asset.ResourcePath),
        };
    }
}
