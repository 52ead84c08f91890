namespace Quorvin.Model.Master;

/// The trust that opens a place for a bond, and the girl whom it is meant for.
[MasterTable("character_memorial_link_conditions")]
public class CharacterMemorialLinkCondition : MasterRecord
{
    public int trustRank;
    public int trustLevel;
    public int characterProfileId;

    public bool TrustConditionValid => IsMet(Player.CharacterProfiles.GetByProfileId(characterProfileId));

    /// <param name="profile">Hers, if the player knows her.</param>
    public bool IsMet(PlayerCharacterProfile? profile) =>
        (trustRank <= 1 && trustLevel <= 1) || profile?.trustRank >= trustRank && profile.trustLevel >= trustLevel;
}
