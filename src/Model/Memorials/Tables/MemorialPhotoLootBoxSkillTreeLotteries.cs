namespace Quorvin.Model.Master;

public class MemorialPhotoLootBoxSkillTreeLotteries : MasterRecord
{
    public int groupId;
    public int skillTreeId;

    public Position.Index Position => Manager.Master.MemorialPhotoSkillPositionMapping.GetIndexBySkillTreeId(skillTreeId);
}

public class MemorialPhotoLootBoxSkillTreeLotteriesContainer : ArrayContainer<MemorialPhotoLootBoxSkillTreeLotteries>;
