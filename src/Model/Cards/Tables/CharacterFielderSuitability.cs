/*
 * Holds one number for each of eight fielding positions; the pitcher's is not among them.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_fielder_suitabilities")]
public class CharacterFielderSuitability : MasterRecord
{
    public int catcher;
    public int first;
    public int second;
    public int shortstop;
    public int third;
    public int left;
    public int center;
    public int right;
}
