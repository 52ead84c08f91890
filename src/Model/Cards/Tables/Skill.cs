/*
 * Describes one level of a skill per row and sorts it into kinds by its rarity number. The kind
 * properties compare that number as a SkillRarity, so they rely on the order and values of the
 * enum. The table groups rows by skillTreeId, through which a row learns how high its skill's
 * levels go.
 */
namespace Quorvin.Model.Master;

/// One level of a skill. All levels of a skill form a tree.
[MasterTable("skills")]
public class Skill : MasterRecord
{
    /// <summary>
    /// The values are those of the rarity field, so inserting a name must not shift the others.
    /// Names without a number count on from the one before: Worry is 0, Gold 7, Ex2 51 and Heaven3
    /// 73.
    /// </summary>
    public enum SkillRarity
    {
        Worry, Normal1, Normal2, Normal3, Rare1, Rare2, Rare3, Gold,
        Ex1 = 50, Ex2,
        HallOfFame = 60,
        Sky = 70, Heaven1, Heaven2, Heaven3,
        CaptainSkill1 = 81, CaptainSkill2, CaptainSkill3,
        EnemySkill1 = 91, EnemySkill2, EnemySkill3,
    }

    public string title = "";
    public string description = "";
    public int skillTreeId;
    public int level;
    public int gradePoint;
    public bool isWorry;
    public int requireSmall; // spirit stones, like the next two
    public int requireMedium;
    public int requireLarge;
    public int requireStar;
    public int onLevelUpEpisodeId;
    public int rarity;

    /// For texts in which several levels may be mentioned.
    public string TitleWithLevel => HasLevels ? $"{title} {level}" : title;

    /// <summary>
    /// Goes by the highest level, not the number of rows: a tree that ends at level 1 has no levels
    /// in this sense, nor has one without a level above 0.
    /// </summary>
    public bool HasLevels => Manager.Master.Skill.GetMaxLevelInTree(skillTreeId) > 1;

    /// <summary>
    /// The cast doesn't check the number: a rarity of 8 has no name here, yet it counts as rare
    /// below.
    /// </summary>
    SkillRarity Kind => (SkillRarity)rarity;

    /// <summary>
    /// Has no upper end, so Ex, Hall of Fame, heaven, captain and enemy skills count as well.
    /// </summary>
    public bool RareSkill => Kind >= SkillRarity.Rare1;
    public bool SpecificSkill => Kind >= SkillRarity.Rare3;
    public bool GoldSkill => Kind == SkillRarity.Gold;
    public bool ExSkill1 => Kind == SkillRarity.Ex1;
    public bool ExSkill2 => Kind == SkillRarity.Ex2;
    public bool ExSkill => ExSkill1 || ExSkill2;
    public bool HallOfFameSkill => Kind == SkillRarity.HallOfFame;
    /// <summary>
    /// Covers 70 to 73, including Sky.
    /// </summary>
    public bool HeavenSkill => Kind is >= SkillRarity.Sky and <= SkillRarity.Heaven3;
    public bool CaptainSkill => Kind is >= SkillRarity.CaptainSkill1 and <= SkillRarity.CaptainSkill3;
    public bool EnemySkill => Kind is >= SkillRarity.EnemySkill1 and <= SkillRarity.EnemySkill3;
    public bool HeavenSkillWithoutSkySkill => HeavenSkill && Kind != SkillRarity.Sky;
}

public class MasterSkillController : Table<Skill>
{
    RowIndex<int, Skill> Trees => field ??= new(this, skill => skill.skillTreeId);

    /// <summary>
    /// Builds a new array on each call, so fetch it once before a loop.
    /// </summary>
    public uint[] HideSkillIds => [.. DataHidingManager.HideIds(typeof(Skill))];

    /// The levels of one skill, in the table's order.
    public IReadOnlyList<Skill> GetByTreeId(int skillTreeId) => Trees.All(skillTreeId);

    /// -1 for a skill without levels.
    public int GetMaxLevelInTree(int skillTreeId) => GetByTreeId(skillTreeId).Select(skill => skill.level).Where(level => level > 0).DefaultIfEmpty(-1).Max();
}
