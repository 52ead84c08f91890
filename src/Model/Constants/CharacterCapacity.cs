/*
 * Holds the limits, step and star price for character capacity.
 */
namespace Quorvin.Model.Constants;

public class CharacterCapacity
{
    public int max;
    public int initial;
    public int increasedByUpgraded;
    public int starRequired;
}
