/*
 * Plain data: one list of bundle descriptions, empty until filled.
 */
namespace Quorvin.Asset;

public sealed class CategoryManifest
{
    public List<AssetInformation> infoList = [];
}
