using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("memorial_photo_loot_box_character_profile_lotteries")]
public class MemorialPhotoLootBoxCharacterProfileLotteriesController
    : SOTableController<MemorialPhotoLootBoxCharacterProfileLotteries, MemorialPhotoLootBoxCharacterProfileLotteriesContainer>
{
    RowIndex<int, MemorialPhotoLootBoxCharacterProfileLotteries> Groups => field ??= new(this, row => row.groupId);

    /// With nothing for a girl who has no row.
    public List<CharacterProfile?> GetCharacterProfilesByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.CharacterProfile)];
}
