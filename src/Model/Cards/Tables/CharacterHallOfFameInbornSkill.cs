namespace Quorvin.Model.Master;

public class CharacterHallOfFameInbornSkill : MasterRecord
{
    public int characterId;
    public int beforeSkillId;
    public int afterSkillId;
}

public class CharacterHallOfFameInbornSkillContainer : ArrayContainer<CharacterHallOfFameInbornSkill>;
