/*
 * Puts a girl into a lottery group; her profile is looked up by id on each access.
 */
namespace Quorvin.Model.Master;

[MasterTable("memorial_photo_loot_box_character_profile_lotteries")]
public class MemorialPhotoLootBoxCharacterProfileLotteries : MasterRecord
{
    public int groupId;
    public int characterProfileId;

    public CharacterProfile? CharacterProfile => Manager.Master.CharacterProfile.Get(characterProfileId);
}
