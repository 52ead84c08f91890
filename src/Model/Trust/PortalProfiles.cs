namespace Quorvin.Model;

/// The girls whom the portal shows.
public class PortalProfiles
{
    public List<PortalProfileId>? profileIds;

    public bool Validate(int profileId) => profileIds?.Exists(profile => profile.id == profileId) == true;

    public class PortalProfileId
    {
        public int id;
    }
}
