/*
 * Holds one integer for each rarity: n, r, sr, ssr and ur.
 */
namespace Quorvin.Model.Constants;

public class IntParameterByRarity
{
    public int n;
    public int r;
    public int sr;
    public int ssr;
    public int ur;
}
