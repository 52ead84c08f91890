/*
 * Holds the scarecrow settings: ranking type numbers, regulations, resource type and cache time.
 */
namespace Quorvin.Model.Constants;

public class Scarecrow
{
    public ScarecrowRankingType rankingType = new();
    public ScarecrowRegulation[] regulations = [];
    public string resourceItemType = "";
    public int clientCacheTime; // seconds
}
