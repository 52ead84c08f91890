/*
 * Describes one level of a skill: its place in a skill tree, its effect and what it requires in
 * each kind of point. A card's skill finds its row here by skillId.
 */
namespace Quorvin.Model.Master;

public class Skill : MasterRecord
{
    public string title = "";
    public string description = "";
    public int skillTreeId;
    public int level;
    public int gradePoint;
    public int skillEffectId;
    public bool isWorry;
    public int requireSmall;
    public int requireMedium;
    public int requireLarge;
    public int requireStar;
    public int onLevelUpEpisodeId;
    public int rarity;
}

public class SkillContainer : ArrayContainer<Skill>;
