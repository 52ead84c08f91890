using Quorvin.Model;

namespace Quorvin.Network;

/// The girls who have stories of their own.
public class CharacterStoryProfilesTask() : ApiTask<CharacterStoryProfileList>(Get, "/character_stories/profiles")
{
    /// Without those whom the tables don't show.
    public List<CharacterStoryProfile> GetResult()
    {
        var known = Master.CharacterProfile.ObjectList.Select(profile => profile.id).ToHashSet();
        return Answer?.profiles.FindAll(profile => known.Contains(profile.characterProfileId)) ?? [];
    }
}
