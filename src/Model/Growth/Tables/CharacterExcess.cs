/*
 * Holds the gains in seven abilities for a limit break, one row per group, and finds a row by its
 * group.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_excesses")]
public class CharacterExcess : MasterRecord
{
    /// <summary>
    /// The lookup key. GetByGroupId takes only the first row of a group, so a second one would stay
    /// unnoticed.
    /// </summary>
    public int groupId;
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;

    /// The gain per limit break, by the names in requests.
    public Dictionary<string, int> ToParam() => Excesses.ToParam(meet, power, agility, defence, ballSpeed, accuracy, stamina);
}

public class MasterCharacterExcessController : Table<CharacterExcess>
{
    RowIndex<int, CharacterExcess> Groups => field ??= new(this, row => row.groupId);

    /// <summary>
    /// Callers have to expect null, for a group without a row.
    /// </summary>
    public CharacterExcess? GetByGroupId(int groupId) => Groups.First(groupId);
}
