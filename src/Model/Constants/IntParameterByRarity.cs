/*
 * Holds one integer for each rarity and looks it up by the enum.
 */
namespace Quorvin.Model.Constants;

public class IntParameterByRarity
{
    public int n;
    public int r;
    public int sr;
    public int ssr;
    public int ur;

    /// <summary>
    /// A rarity without a field throws instead of giving 0, so a new enum member needs a field and
    /// an arm here.
    /// </summary>
    public int Of(RarityEnum rarity) => rarity switch
    {
        RarityEnum.N => n,
        RarityEnum.R => r,
        RarityEnum.SR => sr,
        RarityEnum.SSR => ssr,
        RarityEnum.UR => ur,
        _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, null),
    };
}
