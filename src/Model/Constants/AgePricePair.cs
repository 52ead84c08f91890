/*
 * Pairs an age cap with a price limit.
 */
namespace Quorvin.Model.Constants;

public class AgePricePair
{
    public int ageCap;
    public int limitPrice;
}
