/*
 * Holds one number each for the starter, relief and stopper roles.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_pitcher_suitabilities")]
public class CharacterPitcherSuitability : MasterRecord
{
    public int starter;
    public int relief;
    public int stopper;
}
