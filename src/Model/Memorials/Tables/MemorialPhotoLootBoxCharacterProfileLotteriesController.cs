/*
 * Lists the girls of a lottery group through an index built on first use. Each call resolves the
 * rows into a new list.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MemorialPhotoLootBoxCharacterProfileLotteriesController : Table<MemorialPhotoLootBoxCharacterProfileLotteries>
{
    RowIndex<int, MemorialPhotoLootBoxCharacterProfileLotteries> Groups => field ??= new(this, row => row.groupId);

    /// Contains null for girls without a row.
    public List<CharacterProfile?> GetCharacterProfilesByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.CharacterProfile)];
}
