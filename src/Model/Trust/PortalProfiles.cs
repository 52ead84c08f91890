using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The girls in the portal.
public class PortalProfiles
{
    public const int OwnSchool = 1, RivalSchool = 2, Guests = 3;

    public List<PortalProfileId>? profileIds;

    public bool Validate(int profileId) => profileIds?.Exists(profile => profile.id == profileId) == true;

    /// All girls of a category, the most prominent first. Guests are included only if the server lists them.
    public List<CharacterProfile> OfCategory(int category) =>
        Manager.Master.CharacterProfile.PlayableCharacterProfiles.FindAll(profile => profile.category == category
            && (category != Guests || Validate(profile.id)));

    public class PortalProfileId
    {
        public int id;
    }
}
