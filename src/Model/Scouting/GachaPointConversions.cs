/*
 * Lists the cards that can be exchanged, each with its own price and counts.
 */
namespace Quorvin.Model;

public class GachaPointConversions
{
    public List<PointConversion> pointConversions = [];
}
