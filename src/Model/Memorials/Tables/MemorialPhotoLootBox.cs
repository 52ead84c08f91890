namespace Quorvin.Model.Master;

/// A reward that turns into a photo. Each lottery lists what it can be.
[MasterTable("memorial_photo_loot_boxes")]
public class MemorialPhotoLootBox : MasterRecord
{
    public string title = "";
    public int characterProfileLotteryGroupId;
    public int levelLotteryGroupId;
    public int skillTreeLotteryGroupId;
    public bool canMixer;

    public List<CharacterProfile?> CharacterProfilesLineup =>
        Manager.Master.MemorialPhotoLootBoxCharacterProfileLotteries.GetCharacterProfilesByGroupId(characterProfileLotteryGroupId);

    public List<int> LevelLineup => Manager.Master.MemorialPhotoLootBoxLevelLotteries.GetLevelsByGroupId(levelLotteryGroupId);

    public List<Position.Index> PositionLineup =>
        Manager.Master.MemorialPhotoLootBoxSkillTreeLotteries.GetPositionIndexListByGroupId(skillTreeLotteryGroupId);
}
