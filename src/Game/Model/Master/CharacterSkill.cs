/*
 * Joins a character to a skill and marks whether it is inborn.
 */
namespace Quorvin.Model.Master;

public class CharacterSkill : MasterRecord
{
    public int characterId;
    public int skillId;
    public bool isInborn;
}

public class CharacterSkillContainer : ArrayContainer<CharacterSkill>;
