namespace Quorvin.Model.Master;

/// The trust that opens a place for a bond, and the girl whom it is meant for.
[MasterTable("character_memorial_link_conditions")]
public class CharacterMemorialLinkCondition : MasterRecord
{
    public int trustRank;
    public int trustLevel;
    public int characterProfileId;

    public bool TrustConditionValid => (trustRank <= 1 && trustLevel <= 1)
        || Player.CharacterProfiles.GetByProfileId(characterProfileId) is { } profile
        && profile.trustRank >= trustRank && profile.trustLevel >= trustLevel;
}
