namespace Quorvin.GUI;

/// The frame around a product or reward, in the color of its rarity.
public sealed class GoodsFrame : Component
{
    const RarityEnum Otherwise = RarityEnum.SR;
    const float Small = 70, Middle = 92;

    static readonly Lazy<Dictionary<string, RarityEnum>> Rarities = new(() =>
        ContentFiles.ReadTable("art/ui/items/rarity.csv").ToDictionary(row => row.Fields[0], row => Enum.Parse<RarityEnum>(row.Fields[1])));

    /// Products have one size of frame, slots have three.
    [Layout] readonly bool isProduct;

    public void Show(Picture? thing, RarityEnum? rarity = null)
    {
        string rare = $"{rarity ?? Rarities.Value.GetValueOrDefault(Path.GetFileNameWithoutExtension(thing?.Name) ?? "", Otherwise)}".ToLowerInvariant();
        Object.Get<Image>()!.Picture = Picture.Find(isProduct
            ? $"ui/parts/product-{rare}"
            : $"ui/parts/goods-{rare}-{Rect.Width switch { < Small => 58, < Middle => 78, _ => 108 }}");
    }
}
