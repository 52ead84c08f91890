/*
 * Holds the text setting for an assortment's lottery probability.
 */
namespace Quorvin.Model.Constants;

public class AssortmentOrder
{
    public string lotteryProbability = "";
}
