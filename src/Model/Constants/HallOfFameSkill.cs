namespace Quorvin.Model.Constants;

public class HallOfFameSkill
{
    public int replaceItemSkillBookId; // changes a skill
}
