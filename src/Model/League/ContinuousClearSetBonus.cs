/*
 * Pairs a number of sets with the rate called next.
 */
namespace Quorvin.Model;

public class ContinuousClearSetBonus
{
    public int setCount;
    public int nextRate;
}
