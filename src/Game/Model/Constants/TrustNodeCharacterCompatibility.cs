/*
 * Holds three compatibility values, one for each of tiers 1 to 3.
 */
namespace Quorvin.Model.Constants;

public class TrustNodeCharacterCompatibility
{
    public float tier1;
    public float tier2;
    public float tier3;
}
