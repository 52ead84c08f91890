/*
 * Puts a skill tree into a lottery group, which MemorialPhotoLootBox names by
 * skillTreeLotteryGroupId.
 */
namespace Quorvin.Model.Master;

public class MemorialPhotoLootBoxSkillTreeLotteries : MasterRecord
{
    public int groupId;
    public int skillTreeId;
}

public class MemorialPhotoLootBoxSkillTreeLotteriesContainer : ArrayContainer<MemorialPhotoLootBoxSkillTreeLotteries>;
