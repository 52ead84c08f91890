namespace Quorvin.Scene;

/// The sections of the exchange to which other modes lead directly.
public sealed class ConstantShopCategories : DataLibrary<ConstantShopCategories>, IDataLibrary
{
    public enum ConstantShopCategoryKey { LeagueMedal, BondsMemory, CompetitionMedal }

    public static string Path => "Shop/ConstantShopCategories/ConstantShopCategories";

    public List<ConstantShopCategory> constantShopCategories = [];

    public sealed class ConstantShopCategory
    {
        public ConstantShopCategoryKey key;
        public int id;
    }

    /// 0 for an unknown section.
    public int GetId(ConstantShopCategoryKey key) => constantShopCategories.Find(category => category.key == key)?.id ?? 0;
}
