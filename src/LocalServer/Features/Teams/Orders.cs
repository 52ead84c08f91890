/*
 * Builds the complete line-up for a match, either for an opponent's squad or for the player's
 * saved team. Both ways create their members with Member, which takes the values from Fielding and
 * Pitching. Opponents get generated cards without trust or bonds, and their captain may be
 * strengthened. The player's girls also get skills from their bonds and profiles, and the order
 * carries achievements and crests. The team grade is calculated last, because it depends on the
 * finished members.
 */
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;
using Character = Quorvin.Model.Character;

namespace Quorvin.LocalServer;

/// The teams for a match, with the values and skills of all members.
public static class Orders
{
    // Opponents must not have the id of an owned card, or their stolen bases would count for the player's girl.
    const ulong FirstOpponent = 1_000_001;

    public static MatchDetailOrder Of(GameContent content, School school, ulong firstId = FirstOpponent) => Of(content, school.Squad, firstId);

    public static MatchDetailOrder Of(GameContent content, Squad squad, ulong firstId = FirstOpponent)
    {
        // Stays open until the order is returned, so the members' values and the grade are
        // calculated under the same rules.
        using var rules = content.Rules.Consult();
        // The place in the squad gives both the id and the batting order: the first member gets
        // 1,000,001 and bats first, the tenth gets 1,000,010 and order 10. The squad must
        // therefore be listed in batting order.
        var members = squad.Members.Select((member, place) => Member(
            Opponent(firstId + (ulong)place, member), new() { battingOrder = place + 1, position = member.Position, pitcherTurn = member.Turn }, null, []))
            .ToList();
        members.ForEach(member => member.uniform = squad.Uniform);
        var leader = members.Find(member => member.Character.CharacterProfileId == squad.Captain);
        // If the named captain isn't in the squad, the first member takes her place, so the squad
        // can't be empty.
        var captain = leader ?? members[0];
        captain.isCaptain = true;
        var order = new MatchDetailOrder { characters = members, captainId = captain.id };
        // Only a named captain is strengthened, not a replacement. This changes the members'
        // values, so it has to come before the grade.
        if (leader != null) LeadingCaptain.Strengthen(order);
        order.teamGradeScore = order.CalculateTeamGradePoint();
        return order;
    }

    /// Marks the team as another player's, which shows its bonuses and challenge tags.
    internal static MatchDetailOrder AsOfPlayer(MatchDetailOrder order)
    {
        // Changes the given order and returns the same object.
        order.isPvp = true;
        order.teamSkill = MatchDetailTeamSkill.Of(TeamSkillOracle.GetAffectTeamSkillInformation(order.characters));
        return order;
    }

    internal static MatchDetailOrder Of(Call c) => Of(c.Save, c.Save.Team);

    internal static MatchDetailOrder Of(Save save, Team team)
    {
        // Only active achievements and crests that lie on the ring take part. Emblems.Of also
        // removes crests with an invalid place from the save first.
        var order = new MatchDetailOrder
        {
            captainId = team.CaptainId,
            buddyAchievements = save.Achievements.buddyAchievements.FindAll(achievement => achievement.isActive),
            emblems = Emblems.Of(save).emblems.FindAll(emblem => emblem.Position != null),
            isPvp = true,
        };
        // Grouped by girl for the loop below. A girl without bonds gets an empty group.
        var bonds = SchoolBond.Of(save).ToLookup(bond => bond.userCharacterId);
        foreach (var place in team.Characters)
        {
            // If a card is damaged, or exists only in a newer version, its place is empty.
            if (save.Cards.Look(place.id) is not { CharacterMaster: not null } player) continue;
            // A girl may have no profile yet. Then only the skills of her card and bonds count.
            var profile = save.Profiles.characterProfiles?.Find(profile => profile.characterProfileId == player.CharacterProfileId);
            var member = Member(player, place, Master.TrustEffect.GetByProfile(profile), [.. bonds[place.id]]);
            // Builds a new list instead of adding to the old one, because Member passes on the
            // list of the owned card, which would otherwise grow with each match.
            member.skills = [.. member.skills, .. bonds[place.id].SelectMany(bond => bond.ToSkills()), .. profile?.CharacterSkills ?? []];
            // Captain skills come from the captain's profile alone. If her card is skipped above,
            // none are set.
            if (place.id == team.CaptainId) order.captainSkills = [.. (profile?.CaptainSkills ?? []).Select(skill => skill.skillId)];
            order.characters.Add(member);
        }
        // The strength at the start of the match.
        order.teamGradeScore = order.CalculateTeamGradePoint();
        return order;
    }

    static Character Opponent(ulong id, Squad.Member member)
    {
        // The generated card gets the id for this match and the look of the squad's member, which
        // may differ from the card that gives her values.
        var card = Newcomers.Make(member.Card, member.Level);
        (card.id, card.skinCharacterId) = (id, member.Look.id);
        return card;
    }

    static MatchDetailCharacter Member(Character player, TeamCharacter place, TrustEffect? trust, List<Model.MemorialLink> bonds)
    {
        // A skin only decides the batting and throwing hands. The values come from her own card.
        var (card, look) = (player.CharacterMaster!, player.SkinCharacter ?? player.CharacterMaster!);
        return new()
        {
            id = player.id,
            battingOrder = place.battingOrder,
            position = place.position,
            pitcherTurn = place.pitcherTurn,
            characterId = player.characterId,
            level = player.level,
            condition = player.condition,
            isHallOfFame = player.isHallOfFame,
            potential = player.potential,
            skills = player.skills ?? [],
            excesses = player.excesses,
            battingHand = look.battingHand,
            throwingHand = look.throwingHand,
            skinCharacterId = player.skinCharacterId,
            breakingBalls = player.BreakingBalls,
            pitcherMastery = player.CharacterPitcherMastery?.skillId ?? 0,
            baseballStatus = new() { FielderStatus = Fielding(card, player, trust, bonds), PitcherStatus = Pitching(card, player, trust, bonds) },
        };
    }

    /// <summary>
    /// Null if the card has no fielder values or none can be built. The result is a separate
    /// object, so training it for a match doesn't touch the owned girl.
    /// </summary>
    static MatchDetailFielderStatus? Fielding(Model.Master.Character card, Character player, TrustEffect? trust,
        List<Model.MemorialLink> bonds) => card.CharacterFielderStatusMaster != null
        && FielderStatus.Build(card, player.level, player.isHallOfFame, player.excesses, trust, bonds, player.statusEffort) is { } status
        ? new() { meet = status.meet, power = status.power, agility = status.agility, defence = status.defence, suitability = status.suitability } : null;

    /// <summary>
    /// Works like Fielding, but for pitchers; the accuracy of the card is called control in a
    /// match.
    /// </summary>
    static MatchPitcherStatus? Pitching(Model.Master.Character card, Character player, TrustEffect? trust,
        List<Model.MemorialLink> bonds) => card.CharacterPitcherStatusMaster != null
        && PitcherStatus.Build(card, player.level, player.isHallOfFame, player.excesses, trust, bonds, player.statusEffort) is { } status
        ? new() { ballSpeed = status.ballSpeed, control = status.accuracy, stamina = status.stamina, suitability = status.suitability } : null;
}
