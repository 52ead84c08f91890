/*
 * Holds purchase limits by age, as age and price pairs plus an age range.
 */
namespace Quorvin.Model.Constants;

public class IapRails
{
    public List<AgePricePair> agePricePairs = [];
    public AgeRange ageRange = new();
}
