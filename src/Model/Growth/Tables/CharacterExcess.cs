namespace Quorvin.Model.Master;

[MasterTable("character_excesses")]
public class CharacterExcess : MasterRecord
{
    public int groupId;
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;
}
