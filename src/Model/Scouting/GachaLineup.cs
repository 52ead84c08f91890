/*
 * Collects the probabilities for several kinds of draw in a list that starts empty.
 */
namespace Quorvin.Model;

public class GachaLineup
{
    public List<GachaVariationProbability> variations = [];
}
