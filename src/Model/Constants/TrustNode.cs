/*
 * Groups the trust node settings; the compatibility factors cover tiers 1 to 3, and other tiers
 * count 0.
 */
namespace Quorvin.Model.Constants;

public class TrustNode
{
    public TrustNodeSkillSlot skillSlot = new();
    public TrustNodeSkillCategoryType skillCategoryType = new();
    public TrustNodeCharacterCompatibility characterCompatibility = new();
    public int compatibilityMaxTier;
}
