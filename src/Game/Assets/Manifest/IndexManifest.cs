/*
 * Plain data: one list of category names, empty until filled.
 */
namespace Quorvin.Asset;

public sealed class IndexManifest
{
    public List<string> categories = [];
}
