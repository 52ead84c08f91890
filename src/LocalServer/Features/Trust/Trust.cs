namespace Quorvin.LocalServer;

/// What the girls think of the player.
static class Trust
{
    public static TrustPointDetails? Add(Call c, int profileId, int points)
    {
        if (profileId == 0 || points == 0) return null;
        var profile = ProfileOf(c.Save, profileId);
        profile.trustPoint += points;
        return new() { characterProfileId = profileId, trustPoint = profile.trustPoint };
    }

    /// Begins with the first card of a girl.
    public static PlayerCharacterProfile ProfileOf(Save save, int profileId)
    {
        var profiles = save.Profiles.characterProfiles ??= [];
        if (profiles.Find(profile => profile.characterProfileId == profileId) is { } known) return known;
        var created = new PlayerCharacterProfile
        {
            characterProfileId = profileId, trustLevel = 1, trustRank = 1, characterProfileSkillCategories = [], trustNodes = [],
        };
        profiles.Add(created);
        return created;
    }
}
