using Quorvin.Model;

namespace Quorvin.Network;

/// The girls whom the portal shows.
public class PortalProfilesTask() : ApiTask<PortalProfiles>(Get, "/character_stories/profiles/profile_ids")
{
    public PortalProfiles? PortalProfilesResponse => Answer;
}
