/*
 * Holds the two numbers that tell an increase from a decrease.
 */
namespace Quorvin.Model.Constants;

public class Status2
{
    public int increasing;
    public int decreasing;
}
