/*
 * Keeps the trust that each girl has in the player and derives skills from it. Profiles live in
 * the save: Add creates a missing one through ProfileOf, whereas Skills only reads, so asking for
 * skills changes nothing.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What the girls think of the player.
static class Trust
{
    /// <summary>
    /// Returns the new total, not the gain, or null if there is nothing to report. Trust level and
    /// rank stay as they are.
    /// </summary>
    public static TrustPointDetails? Add(Call c, int profileId, int points)
    {
        if (profileId == 0 || points == 0) return null;
        var profile = ProfileOf(c.Save, profileId);
        profile.trustPoint += points;
        return new() { characterProfileId = profileId, trustPoint = profile.trustPoint };
    }

    /// What her board has taught a girl, for herself or for a team that she leads.
    public static int[] Skills(Call c, int characterId, SkillNodeType type)
    {
        var codes = c.Constants.trustNode.skillCategoryType;
        int code = type == SkillNodeType.CaptainSkill ? codes.captainSkill : codes.characterSkill;
        // An unknown card gives profile 0; without a profile the result is simply empty.
        int profileId = c.Content.Table<Model.Master.Character>().Find(characterId)?.characterProfileId ?? 0;
        var profile = c.Save.Profiles.characterProfiles?.Find(profile => profile.characterProfileId == profileId);
        // The level must match exactly: a category with 3 points yields the skills of level 3, not
        // those of 1 and 2 as well.
        return
        [
            .. from chosen in profile?.CharacterProfileSkillCategories ?? []
                where c.Content.Table<TrustNodeSkillCategory>().Find(chosen.trustNodeSkillCategoryId)?.skillCategoryType == code
                from step in c.Content.Table<TrustNodeSkill>()
                where step.trustNodeSkillCategoryId == chosen.trustNodeSkillCategoryId && step.categoryLevel == chosen.point
                select step.skillId,
        ];
    }

    /// Begins with the first card of a girl.
    public static PlayerCharacterProfile ProfileOf(Save save, int profileId)
    {
        // The list is created and stored on first use, so the returned profile belongs to the save
        // and changes to it are kept there.
        var profiles = save.Profiles.characterProfiles ??= [];
        if (profiles.Find(profile => profile.characterProfileId == profileId) is { } known) return known;
        var created = new PlayerCharacterProfile { characterProfileId = profileId, trustLevel = 1, trustRank = 1, characterProfileSkillCategories = [], trustNodes = [] };
        profiles.Add(created);
        return created;
    }
}
