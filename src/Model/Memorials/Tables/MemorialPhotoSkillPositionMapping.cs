namespace Quorvin.Model.Master;

public class MemorialPhotoSkillPositionMapping : MasterRecord
{
    public int skillTreeId;
    public int position;

    public Position.Index Position => (Position.Index)position;
}

public class MemorialPhotoSkillPositionMappingContainer : ArrayContainer<MemorialPhotoSkillPositionMapping>;
