/*
 * Builds the order of a team for a match, from one of two sources. For an opponent, the school's
 * text fields are parsed and each member is made as a new card; for the player, the cards come
 * from the save and gain the skills taught through Trust. Both ways meet in Member, which joins a
 * card with its place and works out its statuses. The player's strength is computed last, while an
 * opponent's is taken from the content.
 */
using System.Globalization;
using Quorvin.Model;
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.LocalServer;

/// Teams as a match takes them: every member with her statuses and skills.
public static class Orders
{
    // No opponent has the id of an owned card, or her steals would count for the player's girl.
    const ulong FirstOpponent = 1_000_001;

    /// <summary>
    /// Ids are handed out in sequence from firstId, first to the lineup and then to the bench. The
    /// lineup needs at least one member, because an empty text can't be parsed; the bench may be
    /// empty.
    /// </summary>
    public static MatchDetailOrder Of(GameContent content, School school, ulong firstId = FirstOpponent)
    {
        ulong id = firstId;
        int place = 1;
        var members = new List<MatchDetailCharacter>();
        foreach (var member in school.lineup.Split(' '))
        {
            // A starter is written as position:card:level, so "4:2001:30" puts card 2001 at level
            // 30 in position 4.
            int[] parts = Numbers(member);
            // The batting order keeps counting on the bench: after nine starters, the first
            // substitute gets 10. Only the starter in the pitcher's position gets a turn here.
            members.Add(Member(content, Opponent(content, id++, parts[1], parts[2]), new() { battingOrder = place++, position = parts[0], pitcherTurn = parts[0] == (int)Position.Index.Pitcher ? (int)Position.PitcherTurn.Starter : 0 }));
        }
        foreach (var member in school.bench.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // On the bench the parts differ: card:level:turn, without a position.
            int[] parts = Numbers(member);
            members.Add(Member(content, Opponent(content, id++, parts[0], parts[1]), new() { battingOrder = place++, pitcherTurn = parts[2] }));
        }
        // The school names its captain by card, but the order needs the id that was just handed
        // out. If no member has that card, the first of the lineup leads.
        var captain = members.Find(member => member.characterId == school.captain) ?? members[0];
        captain.isCaptain = true;
        return new() { characters = members, captainId = captain.id, teamGradeScore = school.strength };
    }

    /// <summary>
    /// Builds the order of the player's current team, so it needs a login: Save throws without an
    /// owner.
    /// </summary>
    internal static MatchDetailOrder Of(Call c)
    {
        var team = c.Save.Team;
        var order = new MatchDetailOrder
        {
            // One that was damaged, or that only a newer game knows, leaves her place empty.
            characters = [.. from place in team.Characters let card = c.Save.Cards.Look(place.id)
                where card != null && c.Content.Table<Model.Master.Character>().Find(card.characterId) != null select Member(c.Content, card, place)],
            captainId = team.CaptainId,
            buddyAchievements = c.Save.Achievements.buddyAchievements.FindAll(achievement => achievement.isActive),
            isPvp = true,
        };
        // Makes a new list instead of adding to the present one, which Member took from the card;
        // adding to it could write the taught skills into the save.
        foreach (var member in order.characters)
            member.skills = [.. member.skills, .. Trust.Skills(c, member.characterId, SkillNodeType.CharacterSkill).Select(id => new Model.Skill { skillId = id, active = true })];
        // Without a captain in the order, captainSkills keeps its default.
        if (order.GetCaptain() is { } captain) order.captainSkills = Trust.Skills(c, captain.characterId, SkillNodeType.CaptainSkill);
        // Must come after the taught skills are added, because Strength counts the grade points of
        // active skills.
        order.teamGradeScore = Strength.Of(c.Content, order);
        return order;
    }

    /// <summary>
    /// Throws on anything that isn't a number, so a malformed school fails here and not during a
    /// match.
    /// </summary>
    static int[] Numbers(string member) => Array.ConvertAll(member.Split(':'), part => int.Parse(part, CultureInfo.InvariantCulture));

    /// <summary>
    /// Opponents exist only for the match: the card is made anew each time and isn't added to a
    /// save.
    /// </summary>
    static Character Opponent(GameContent content, ulong id, int characterId, int level)
    {
        var card = Newcomers.Make(content, characterId, level);
        card.id = id;
        return card;
    }

    /// <summary>
    /// Expects a card that the content knows. Both callers ensure it: the player's team is filtered
    /// beforehand, and Newcomers.Make throws for an unknown card.
    /// </summary>
    static MatchDetailCharacter Member(GameContent content, Character player, TeamCharacter place)
    {
        var card = content.Table<Model.Master.Character>().Find(player.characterId)!;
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
            battingHand = card.battingHand,
            throwingHand = card.throwingHand,
            skinCharacterId = player.skinCharacterId,
            breakingBalls = player.BreakingBalls,
            pitcherMastery = content.Table<CharacterPitcherMastery>().FirstOrDefault(row => row.characterId == player.characterId)?.skillId ?? 0,
            baseballStatus = new() { FielderStatus = Fielding(content, card, player), PitcherStatus = Pitching(content, card, player) },
        };
    }

    /// <summary>
    /// Null when the card has no row of fielder statuses. Otherwise the status grows with level,
    /// rarity and hall of fame, and then takes in the card's excesses and status effort.
    /// </summary>
    static MatchDetailFielderStatus? Fielding(GameContent content, Model.Master.Character card, Character player)
    {
        if (content.Table<CharacterFielderStatus>().Find(card.fielderStatusId) is not { } growth) return null;
        var status = growth.At(player.level, card.RarityIn(content.Constants.character), player.isHallOfFame, content.Constants.character).With(player.excesses, PerExcess(content, card), null, player.statusEffort);
        return new()
        {
            meet = status.meet, power = status.power, agility = status.agility, defence = status.defence,
            suitability = new(content.Table<CharacterFielderSuitability>().Find(card.fielderSuitabilityId)),
        };
    }

    /// <summary>
    /// Works like Fielding, with null for a card that has no pitcher statuses; Strength then rates
    /// her as a fielder even if she has a pitcher's turn. The accuracy of the content is called
    /// control in a match.
    /// </summary>
    static MatchPitcherStatus? Pitching(GameContent content, Model.Master.Character card, Character player)
    {
        if (content.Table<CharacterPitcherStatus>().Find(card.pitcherStatusId) is not { } growth) return null;
        var status = growth.At(player.level, card.RarityIn(content.Constants.character), player.isHallOfFame, content.Constants.character).With(player.excesses, PerExcess(content, card), null, player.statusEffort);
        return new()
        {
            ballSpeed = status.ballSpeed, control = status.accuracy, stamina = status.stamina,
            suitability = new(content.Table<CharacterPitcherSuitability>().Find(card.pitcherSuitabilityId)),
        };
    }

    /// <summary>
    /// What one excess is worth is defined for a group of cards, not for each card; null if the
    /// group has no row.
    /// </summary>
    static CharacterExcess? PerExcess(GameContent content, Model.Master.Character card) => content.Table<CharacterExcess>().FirstOrDefault(row => row.groupId == card.groupId);
}
