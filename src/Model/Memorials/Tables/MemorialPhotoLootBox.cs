/*
 * Describes a random photo reward through three group ids, which lead to the lotteries for girl,
 * level and skill tree. Each lineup is read from its own table, independent of the other two. With
 * goes the opposite way: from a girl to her first lottery row, and from there to the first box
 * with that group.
 */
namespace Quorvin.Model.Master;

/// A reward that turns into a random photo. Each lottery lists the possible ones.
[MasterTable("memorial_photo_loot_boxes")]
public class MemorialPhotoLootBox : MasterRecord
{
    public string title = "";
    public int characterProfileLotteryGroupId;
    public int levelLotteryGroupId;
    public int skillTreeLotteryGroupId;
    public bool canMixer;

    /// Null for a girl without a photo.
    public static MemorialPhotoLootBox? With(int girl) =>
        Manager.Master.MemorialPhotoLootBoxCharacterProfileLotteries.FirstOrDefault(lot => lot.characterProfileId == girl) is { } lot
            ? Manager.Master.MemorialPhotoLootBox.FirstOrDefault(box => box.characterProfileLotteryGroupId == lot.groupId) : null;

    public List<CharacterProfile?> CharacterProfilesLineup =>
        Manager.Master.MemorialPhotoLootBoxCharacterProfileLotteries.GetCharacterProfilesByGroupId(characterProfileLotteryGroupId);

    public List<int> LevelLineup => Manager.Master.MemorialPhotoLootBoxLevelLotteries.GetLevelsByGroupId(levelLotteryGroupId);

    public List<Position.Index> PositionLineup =>
        Manager.Master.MemorialPhotoLootBoxSkillTreeLotteries.GetPositionIndexListByGroupId(skillTreeLotteryGroupId);
}
