/*
 * Describes a trust node of a character profile: the trust, evaluation and other profile it
 * requires, and the points it carries.
 */
namespace Quorvin.Model.Master;

public class TrustNode : MasterRecord
{
    public int characterProfileId;
    public int skillCategoryType;
    public int requireTrustPoint;
    public int requireTrustRank;
    public int requireTrustLevel;
    public int requireCharacterEvaluation;
    public int requireCharacterProfileId;
    public int point;
}

public class TrustNodeContainer : ArrayContainer<TrustNode>;
