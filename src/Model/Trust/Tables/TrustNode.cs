namespace Quorvin.Model.Master;

/// A place for a supporter on a girl's trust board. A supporter adds points for skills of one kind.
[MasterTable("trust_nodes")]
public class TrustNode : MasterRecord
{
    public int characterProfileId;
    public int skillCategoryType;
    public int requireTrustPoint;
    public int requireTrustRank;
    public int requireTrustLevel;
    public int requireCharacterEvaluation;
    public int requireCharacterProfileId; // 0 for any girl
    public int point;

    public SkillNodeType SkillNodeType
    {
        get
        {
            var codes = SharedConstants.I.trustNode.skillCategoryType;
            if (skillCategoryType == codes.characterSkill) return SkillNodeType.CharacterSkill;
            if (skillCategoryType == codes.captainSkill) return SkillNodeType.CaptainSkill;
            throw new InvalidOperationException($"The node {id} has the unknown kind {skillCategoryType}");
        }
    }

    /// The girl's trust is high enough for it.
    public bool IsReached(PlayerCharacterProfile profile) => profile.Step.CompareTo((requireTrustRank, requireTrustLevel)) >= 0;

    /// Whether this card is allowed as a supporter.
    public bool IsValid(ICharacter? targetCharacter) =>
        targetCharacter != null
            && IsValid(targetCharacter.CharacterProfileId, Manager.Master.TrustNodeCharacterCompatibility.Get(characterProfileId, targetCharacter).Value);

    /// <param name="evaluation">The part of her strength that counts.</param>
    public bool IsValid(int supporterProfileId, int evaluation) =>
        (requireCharacterProfileId == 0 || requireCharacterProfileId == supporterProfileId) && evaluation >= requireCharacterEvaluation;
}

public class MasterTrustNodeController : Table<TrustNode>
{
    RowIndex<int, TrustNode> Profiles => field ??= new(this, row => row.characterProfileId);

    public IReadOnlyList<TrustNode> GetByCharacterProfileId(int characterProfileId) => Profiles.All(characterProfileId);

    /// The first place for skills of that kind.
    public TrustNode? FirstOf(int characterProfileId, SkillNodeType type) => GetByCharacterProfileId(characterProfileId)
        .Where(place => place.SkillNodeType == type).MinBy(place => (place.requireTrustRank, place.requireTrustLevel));
}
