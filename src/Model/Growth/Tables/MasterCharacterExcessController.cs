/*
 * Finds the first row of limit break gains for a group, or null.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterExcessController : Table<CharacterExcess>
{
    RowIndex<int, CharacterExcess> Groups => field ??= new(this, row => row.groupId);

    public CharacterExcess? GetByGroupId(int groupId) => Groups.First(groupId);
}
