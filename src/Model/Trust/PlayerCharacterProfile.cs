/*
 * Keeps a girl's trust and the two kinds of skill points that supporters on her trust board bring.
 * Points flow from the places on the board into the totals, and from there into the skill ladders,
 * where the player spends them. Settle recomputes this chain and has to run after a change to her
 * step or her supporters, as PlayerCharacterProfiles.Vacate does. Until then the stored totals and
 * unlocked places are out of date.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A girl's trust in the player, and the results of her trust board.
public class PlayerCharacterProfile
{
    public int characterProfileId;
    public int trustLevel;
    public int trustRank;
    public int trustPoint;
    /// <summary>
    /// All points from her supporters as of the last Settle, including those already spent.
    /// </summary>
    public int characterSkillPoint;
    public int captainSkillPoint;
    public List<PlayerCharacterProfileSkillCategories>? characterProfileSkillCategories;
    public List<PlayerCharacterTrustNode>? trustNodes;

    /// <summary>
    /// While the field is null, each read gives a new empty list, so anything added to it is lost.
    /// </summary>
    public List<PlayerCharacterProfileSkillCategories> CharacterProfileSkillCategories => characterProfileSkillCategories ?? [];
    public List<PlayerCharacterTrustNode> TrustNodes => trustNodes ?? [];

    /// Her current step.
    public (int Rank, int Level) Step => (trustRank, trustLevel);

    public IEnumerable<Skill> CharacterSkills => GetSkills(SkillNodeType.CharacterSkill);
    public IEnumerable<Skill> CaptainSkills => GetSkills(SkillNodeType.CaptainSkill);
    public IEnumerable<Skill> AllSkills => CharacterSkills.Concat(CaptainSkills);

    /// She has unused points, or there is a supporter who could bring some.
    public bool CanLearn => System.Enum.GetValues<SkillNodeType>().Any(CanLearnAs);

    /// <summary>
    /// Unused points are enough by themselves; the search for a supporter runs only without them.
    /// </summary>
    public bool CanLearnAs(SkillNodeType type) => GetRemainSkillPoint(type) > 0 || FreePlaces(type).Any(place => place.ExistTargetCharacter());

    /// Unlocked places without a supporter.
    public IEnumerable<PlayerCharacterTrustNode> FreePlaces(SkillNodeType type) =>
        TrustNodes.Where(node => node is { isOpen: true, IsEmpty: true } && node.Master?.SkillNodeType == type);

    /// Her record with a different step, before the consequences are applied.
    public PlayerCharacterProfile CopyAt((int Rank, int Level) step) => new()
    {
        characterProfileId = characterProfileId,
        trustRank = step.Rank,
        trustLevel = step.Level,
        characterProfileSkillCategories = [.. CharacterProfileSkillCategories],
        trustNodes = [.. TrustNodes.Select(node => new PlayerCharacterTrustNode { trustNodeId = node.trustNodeId, userCharacterId = node.userCharacterId })],
    };

    /// Updates everything that depends on the rest of her record: the unlocked places, the
    /// supporters' points, and the skills for which these are still enough.
    public PlayerCharacterProfile Settle()
    {
        var places = Manager.Master.TrustNode.GetByCharacterProfileId(characterProfileId);
        // Rebuilds the list in the order of the table: a known place keeps its supporter, a new
        // one starts empty, and one that the table lacks is dropped. The old list is read until
        // the new one is complete.
        trustNodes = [.. places.Select(place => TrustNodes.Find(node => node.trustNodeId == place.id) ?? new() { trustNodeId = place.id })];
        // Has to come before the totals, because PointsFor counts only unlocked places.
        foreach (var node in trustNodes) node.isOpen = node.Master!.IsReached(this);
        characterSkillPoint = PointsFor(SkillNodeType.CharacterSkill);
        captainSkillPoint = PointsFor(SkillNodeType.CaptainSkill);
        // Takes points back one at a time, from the last ladder that has any. With a total of 3
        // and ladders at 2 and 3, the rest is -2, so the last ladder drops to 1 and the first
        // keeps its 2.
        foreach (var type in System.Enum.GetValues<SkillNodeType>())
            while (GetRemainSkillPoint(type) < 0) GetTrustNodeCharacterSkillCategories(type).FindLast(ladder => ladder.point > 0)!.point--;
        // Ladders that were emptied above are removed, so they no longer count as skills.
        characterProfileSkillCategories?.RemoveAll(ladder => ladder.point == 0);
        return this;
    }

    /// <summary>
    /// A locked place gives nothing even with a supporter in it.
    /// </summary>
    int PointsFor(SkillNodeType type) => TrustNodes.Where(node => node.IsActive && node.Master!.SkillNodeType == type).Sum(node => node.Point);

    public int GetTotalSkillPoint(SkillNodeType skillNodeType) => skillNodeType switch
    {
        SkillNodeType.CharacterSkill => characterSkillPoint,
        SkillNodeType.CaptainSkill => captainSkillPoint,
        _ => throw new ArgumentOutOfRangeException(nameof(skillNodeType), skillNodeType, null),
    };

    public int GetUsedSkillPoint(SkillNodeType type) => GetTrustNodeCharacterSkillCategories(type).Sum(category => category.point);

    /// <summary>
    /// Negative when a supporter's points are gone but still spent, until Settle lowers the
    /// ladders.
    /// </summary>
    public int GetRemainSkillPoint(SkillNodeType type) => GetTotalSkillPoint(type) - GetUsedSkillPoint(type);

    public List<PlayerCharacterProfileSkillCategories> GetTrustNodeCharacterSkillCategories(SkillNodeType type)
    {
        int code = type.ToSkillCategoryType();
        // The list is new but holds the same ladder objects, so Settle can lower their points
        // through it. Ladders without a master row are left out.
        return CharacterProfileSkillCategories.FindAll(category => category.Master?.skillCategoryType == code);
    }

    /// The skills with points.
    public IEnumerable<TrustNodeSkillCategory> GetAllSkillCategories(SkillNodeType type) =>
        GetTrustNodeCharacterSkillCategories(type).Where(category => category.point > 0).Select(category => category.Master!);

    /// <summary>
    /// A ladder with no skill for its current points is skipped.
    /// </summary>
    public IEnumerable<TrustNodeSkill> GetTrustNodeSkills(SkillNodeType type) =>
        GetTrustNodeCharacterSkillCategories(type).Select(category => category.TrustNodeSkillMaster).OfType<TrustNodeSkill>();

    public IEnumerable<Skill> GetSkills(SkillNodeType type) => GetTrustNodeSkills(type).Select(skill => skill.SkillModel);
}
