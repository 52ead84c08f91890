/*
 * Puts a level into a lottery group, which can span several rows.
 */
namespace Quorvin.Model.Master;

[MasterTable("memorial_photo_loot_box_level_lotteries")]
public class MemorialPhotoLootBoxLevelLotteries : MasterRecord
{
    public int groupId;
    public int level;
}
