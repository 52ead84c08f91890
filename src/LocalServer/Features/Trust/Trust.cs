namespace Quorvin.LocalServer;

/// The trust of the girls in the player.
static class Trust
{
    const int OneOf = 10; // the part of the partner's points that the other players get

    /// Returns the partner, who may not have played.
    public static TrustPointDetails? AddForMatch(Call c, IEnumerable<ulong> members, int points)
    {
        int partner = c.Save.Mypage.playerTrustedCharacterProfileId;
        foreach (int girl in members.Select(id => c.Save.Cards.Look(id)?.CharacterProfileId ?? 0).Distinct().Where(girl => girl != partner))
            Add(c, girl, (points + OneOf - 1) / OneOf);
        return Add(c, partner, points);
    }

    public static TrustPointDetails? Add(Call c, int profileId, int points)
    {
        if (profileId == 0 || points == 0) return null;
        var profile = ProfileOf(c.Save, profileId);
        profile.trustPoint += points;
        return new() { characterProfileId = profileId, trustPoint = profile.trustPoint };
    }

    /// Created with the first card of a girl.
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
