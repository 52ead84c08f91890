/*
 * Changes a girl's trust profile in the save: trust points and materials buy steps on a growth
 * curve, cards fill the nodes of her board, and skill points go into skills. The handlers that
 * change a profile get it from Known, which refuses girls who aren't playable and passes the
 * profile through Settle, so that nodes whose card is gone are empty before any rule is checked. A
 * failed check throws a Refusal, after which GameServer reverts the save.
 */
using Quorvin.Model.Master;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;
using Character = Quorvin.Model.Character;

namespace Quorvin.LocalServer;

/// Raises trust for points, and manages the supporters on a girl's board, who teach her skills.
sealed class TrustBoards : Feature
{
    public TrustBoards()
    {
        Get("/character_profiles", c =>
        {
            foreach (var profile in c.Save.Profiles.characterProfiles ?? []) Settle(c.Save, profile);
            return c.Save.Profiles;
        });
        Post("/character_profiles/{0}/grow", c => Grow(c, Known(c, c.Number(0)), c.Number("trust_growth_curve_id")));
        Post("/character_profiles/{0}/exchange", c => Learn(c, Known(c, c.Number(0)), (SkillNodeType)c.Number("categoryType")));
        Post("/trust_nodes/{0}/attach", c => Attach(c, NodeOf(c), c.Read<ulong>("userCharacterId")));
        Post("/trust_nodes/{0}/detach", c => Detach(c, NodeOf(c)));
    }

    static TrustGrowth Grow(Call c, PlayerCharacterProfile profile, int stepId)
    {
        var target = Master.TrustGrowthCurve.Get(stepId);
        // An unknown step gives null here, which doesn't match the girl's growth group, so target
        // is not null below.
        Refusal.Unless(target?.trustGrowthGroup == Master.CharacterProfile.Get(profile.characterProfileId)!.trustGrowthGroup, Reason.NotPossible);
        var steps = Master.TrustGrowthCurve.GetBetween(profile.characterProfileId, profile.Step, (target!.rank, target.level)).ToArray();
        var price = PanelOpenRequirements.Of(steps);
        Refusal.Unless(steps.Length > 0, Reason.NotPossible);
        Refusal.Unless(profile.trustPoint >= price.TrustPoint, Reason.NoItems);
        // Points are taken before the materials are paid. If a payment is refused, the revert in
        // GameServer also returns the points.
        profile.trustPoint -= price.TrustPoint;
        foreach (var material in price.MaterialRequirements!) Prices.Pay(c, ItemType.TrustRankMaterial, material.itemTrustRankMaterialId, material.amount);
        // Must run before the new rank is stored, because it counts the ranks gained: from rank 2
        // to 4 counts 2, a gain of levels alone counts 0.
        Missions.Count(c, MissionType.TrustGrow, target.rank - profile.trustRank);
        (profile.trustRank, profile.trustLevel) = (target.rank, target.level);
        return new()
        {
            characterProfile = Settle(c.Save, profile),
            buddyAchievements = BuddyAchievements.Raise(c.Save),
            items = price.MaterialRequirements.ConvertAll(material => Prices.Left(c, ItemType.TrustRankMaterial, material.itemTrustRankMaterialId)),
        };
    }

    static PlayerCharacterProfile Attach(Call c, TrustNode place, ulong id)
    {
        var (profile, card) = (Known(c, place.characterProfileId), c.Save.PlaceOf(id).Look(id)!);
        var node = profile.TrustNodes.Find(node => node.trustNodeId == place.id)!;
        bool byGame = c.Read("isFilledByGame", false);
        // A supporter whom the game has chosen is replaced by the player's choice.
        if (!byGame)
            foreach (ulong same in Same(byGame: true)) c.Save.Profiles.Vacate(same);
        // Same() runs after the game's choices were vacated, so for a player's request only her
        // own choices can still block the card.
        Refusal.Unless(node.isOpen && Same().Count == 0 && place.IsValid(card.WithoutBonds()), Reason.NotPossible);
        node.Fill(id, byGame);
        return Settle(c.Save, profile);

        // Finds supporters in conflict with the card: the card itself on any node, or another card
        // of the same character on another node. The current occupant of this node doesn't count
        // if it is a different card, since it is about to be replaced.
        List<ulong> Same(bool? byGame = null) =>
            [.. c.Save.Profiles.Supporters(byGame).Where(other => other == id
                || other != node.userCharacterId && CardOf(c.Save, other)?.characterId == card.characterId)];
    }

    static PlayerCharacterProfile Detach(Call c, TrustNode place)
    {
        var profile = Known(c, place.characterProfileId);
        Refusal.Unless(c.Number("categoryType") == place.skillCategoryType, Reason.NotPossible);
        // The supporter leaves before Learn runs, so the skills sent with the request are checked
        // against the board without her.
        profile.TrustNodes.Find(node => node.trustNodeId == place.id)!.Fill(0);
        return Learn(c, Settle(c.Save, profile), place.SkillNodeType);
    }

    // The id of a skill is repeated for each level.
    static PlayerCharacterProfile Learn(Call c, PlayerCharacterProfile profile, SkillNodeType type)
    {
        // The type is cast from a number in the request, and a cast accepts undefined values.
        Refusal.Unless(Enum.IsDefined(type), Reason.NotPossible);
        // The ids 7, 7, 9 become skill 7 with 2 points and skill 9 with 1 point, which use two
        // slots and three points.
        var learned = c.Read<int[]>("trustNodeSkillCategoryIds").CountBy(id => id)
            .Select(ladder => new PlayerCharacterProfileSkillCategories { trustNodeSkillCategoryId = ladder.Key, point = ladder.Value }).ToList();
        Refusal.Unless(learned.Count <= type.ToSkillSlot() && learned.Sum(ladder => ladder.point) <= profile.GetTotalSkillPoint(type)
            && learned.TrueForAll(ladder => Master.TrustNodeCharacterSkillCategory.Get(profile.characterProfileId, ladder.trustNodeSkillCategoryId) != null
                && ladder.Master?.skillCategoryType == type.ToSkillCategoryType() && ladder.TrustNodeSkillMaster != null), Reason.NotPossible);
        // The request replaces the whole selection of this type and leaves the other types alone.
        // An empty list therefore unlearns all skills of the type.
        profile.characterProfileSkillCategories =
        [
            .. profile.CharacterProfileSkillCategories.Except(profile.GetTrustNodeCharacterSkillCategories(type)), .. learned,
        ];
        return profile;
    }

    static TrustNode NodeOf(Call c) => Master.TrustNode.Get(c.Number(0)) ?? throw new Refusal(Reason.NotPossible);

    static PlayerCharacterProfile Known(Call c, int profileId)
    {
        // Checked first, because ProfileOf adds a profile to the save for an id it doesn't find.
        Refusal.Unless(Master.CharacterProfile.Get(profileId)?.IsPlayableByCategory() == true, Reason.NotPossible);
        return Settle(c.Save, Trust.ProfileOf(c.Save, profileId));
    }

    static PlayerCharacterProfile Settle(Save save, PlayerCharacterProfile profile)
    {
        foreach (var node in profile.TrustNodes.Where(node => CardOf(save, node.userCharacterId) == null)) node.Fill(0);
        return profile.Settle();
    }

    /// <summary>
    /// Looks in the reserve too, so a supporter who was moved there keeps her node.
    /// </summary>
    static Character? CardOf(Save save, ulong id) => save.Cards.Look(id) ?? save.Reserve.Look(id);
}
