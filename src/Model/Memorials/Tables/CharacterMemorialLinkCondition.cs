namespace Quorvin.Model.Master;

/// The trust that unlocks a link, and the girl for whom it is meant.
[MasterTable("character_memorial_link_conditions")]
public class CharacterMemorialLinkCondition : MasterRecord
{
    public int trustRank;
    public int trustLevel;
    public int characterProfileId;

    public bool TrustConditionValid => IsMet(Player.CharacterProfiles.GetByProfileId(characterProfileId));

    /// <param name="profile">The girl's record, if there is one.</param>
    public bool IsMet(PlayerCharacterProfile? profile) =>
        (trustRank <= 1 && trustLevel <= 1) || profile?.trustRank >= trustRank && profile.trustLevel >= trustLevel;
}
