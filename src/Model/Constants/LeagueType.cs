/*
 * Holds the numbers that tell normal, VIP and top VIP leagues apart.
 */
namespace Quorvin.Model.Constants;

public class LeagueType
{
    public int normal;
    public int vip;
    public int vipTop;
}
