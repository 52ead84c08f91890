/*
 * Holds one number for each pitching role: starter, relief and stopper.
 */
namespace Quorvin.Model;

public class PitcherSuitability
{
    public int starter;
    public int relief;
    public int stopper;
}
