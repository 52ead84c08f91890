/*
 * Holds what a practice costs and its period.
 */
namespace Quorvin.Model.Constants;

public class Practice
{
    public int cost;
    public int period;
}
