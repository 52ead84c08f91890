/*
 * One card's entry in a lineup, with its probability in percent within its rarity.
 */
namespace Quorvin.Model;

public class GachaCharacterProbability
{
    public int characterId;
    public float probability;
    public bool pickup;
}
