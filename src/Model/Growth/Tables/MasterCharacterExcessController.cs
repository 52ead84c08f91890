using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_excesses")]
public class MasterCharacterExcessController : SOTableController<CharacterExcess, CharacterExcessContainer>
{
    RowIndex<int, CharacterExcess> Groups => field ??= new(this, row => row.groupId);

    public CharacterExcess? GetByGroupId(int groupId) => Groups.First(groupId);
}
