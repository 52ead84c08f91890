/*
 * Holds the numbers that tell the two scarecrow rankings apart.
 */
namespace Quorvin.Model.Constants;

public class ScarecrowRankingType
{
    public int all;
    public int feather;
}
