/*
 * States the trust rank and level asked for, and the character profile they concern.
 */
namespace Quorvin.Model.Master;

public class CharacterMemorialLinkCondition : MasterRecord
{
    public int trustRank;
    public int trustLevel;
    public int characterProfileId;
}

public class CharacterMemorialLinkConditionContainer : ArrayContainer<CharacterMemorialLinkCondition>;
