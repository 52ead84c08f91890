/*
 * Holds the lowest and highest age of a range.
 */
namespace Quorvin.Model.Constants;

public class AgeRange
{
    public int minimum;
    public int maximum;
}
