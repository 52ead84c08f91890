using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterProfileController : Table<CharacterProfile>
{
    /// The girls who play, the most prominent first.
    public List<CharacterProfile> PlayableCharacterProfiles =>
        [.. ObjectList.Where(profile => profile.IsPlayableByCategory()).OrderByDescending(profile => profile.priority)];

    /// The player of the same name for a profile that only appears in stories.
    public int GetSameFullNameProfileId(int profileId) => Get(profileId) is { } profile && !profile.IsPlayableByCategory()
        ? ObjectList.Find(other => other.IsPlayableByCategory() && other.FullName == profile.FullName)?.id ?? profileId
        : profileId;

    public List<int> GetSameCharacterProfileIdsByProfileId(int profileId) => Get(profileId) is { groupId: not 0 and var group }
        ? [.. ObjectList.Where(profile => profile.groupId == group).Select(profile => profile.id)]
        : [profileId];

    /// What the player's trust in her adds to her cards.
    public TrustEffect? GetCurrentEffect(int id)
    {
        var profile = Player.CharacterProfiles.GetOrCreateByProfileId(id);
        return GetEffect(id, profile.trustRank, profile.trustLevel);
    }

    public TrustEffect? GetEffect(int id, int rank, int level) => Manager.Master.TrustEffect.Get(id, rank, level);
}
