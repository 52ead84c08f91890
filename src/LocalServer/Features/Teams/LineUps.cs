/*
 * Shows and saves the team and its policy note. ChangeTeam tidies the requested places, stores
 * them and has Check test the result, which reads the team from the save. Check combines the team
 * with the owned cards, the girls' absences and their bonds, and gives a separate reason for each
 * kind of refusal. GroupsBoundTo and GoTogether hold the rule about who can share a team.
 */
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The team: its positions, and its automatic behavior.
sealed class LineUps : Feature
{
    const int RankOfLastSeat = 10;
    /// <summary>
    /// All turns that a pitcher can have. Check refuses a place with any other bit set.
    /// </summary>
    const Position.PitcherTurn AllTurns = Position.PitcherTurn.Starter | Position.PitcherTurn.Relief | Position.PitcherTurn.Stopper;

    public LineUps()
    {
        Get("/order", c => new PlayerTeam { order = Shown(c) });
        Patch("/order", c => new PlayerTeam { order = ChangeTeam(c, c.Part("order")) });
        Get("/policy_notes", c => new PlayerPolicyNote { policyNote = c.Save.PolicyNote });
        Patch("/policy_notes", c => new PlayerPolicyNote { policyNote = ChangeNote(c, c.Part("policyNote")) });
    }

    /// <summary>
    /// A new Team, because the seat count includes the one unlocked by rank. Writing it back to the
    /// save would count that seat again. With 5 saved seats, rank 9 shows 5 and rank 10 shows 6.
    /// </summary>
    static Team Shown(Call c) => new() { Characters = c.Save.Team.Characters, CaptainId = c.Save.Team.CaptainId, AvailableBench = SeatsOf(c.Save) };

    // The last seat is unlocked by the school rank.
    public static int SeatsOf(Save save) => save.Team.AvailableBench + (save.User.youthRank >= RankOfLastSeat ? 1 : 0);

    // A team with an empty place, possibly from an older version, can be saved unchanged. It just can't play.
    static Team ChangeTeam(Call c, Fields wanted)
    {
        var team = c.Save.Team;
        // Null entries and places with id 0 are empty and are dropped here.
        var places = SupplementalAutoFill.FillPitcherTurn(wanted.Read<List<TeamCharacter?>>("characters").OfType<TeamCharacter>()
            .Where(place => place.id != 0).ToList());
        ulong captain = LineUpRules.CaptainOf(places, wanted.Read<ulong>("captainId"));
        // Must come before the next line, which overwrites the saved team. The saved places also
        // go through FillPitcherTurn, so that a turn filled in automatically doesn't count as a
        // change.
        bool same = captain == team.CaptainId && places.ValueEquals(SupplementalAutoFill.FillPitcherTurn(team.Characters.GetValidTeamCharacters()));
        (team.Characters, team.CaptainId) = (places, captain);
        // Check reads the saved team, so the new one has to be stored by now.
        if (!same) Check(c);
        // Counts for the mission even if nothing was changed.
        Missions.Count(c, MissionType.SaveOrder);
        return Shown(c);
    }

    /// Refuses the request unless the team can play: nine different positions, with compatible
    /// girls of this school who are available and suit their positions.
    public static void Check(Call c)
    {
        var (team, seats) = (c.Save.Team, SeatsOf(c.Save));
        var taken = team.Characters.GetValidTeamCharacters();
        var starters = taken.FindAll(place => place.battingOrder <= MyOrder.StartingMemberOrderMax);
        var (girls, life) = (taken.ConvertAll(place => c.Save.Cards.Look(place.id)), new ClubLife(c.Save));
        var cards = girls.ConvertAll(girl => girl?.CharacterMaster);
        // Has to be the first check, because the later ones rely on every girl and her card being
        // found.
        Refusal.Unless(cards.TrueForAll(card => card != null), Reason.BadLineUp);
        Refusal.Unless(taken.Select(place => place.id).Distinct().Count() == taken.Count, Reason.TwiceInLineUp);
        Refusal.Unless(!girls.Exists(girl => life.IsAway(girl!)), Reason.AwayFromLineUp);
        // Beyond the nine starters, every other place must be an open bench seat. No batting order
        // may occur twice, and the captain must be in the team.
        Refusal.Unless(LineUpRules.IsNine(starters)
            && taken.Except(starters).All(place => place.IsBenchMember && LineUpRules.IsOpen(place.battingOrder, seats))
            && taken.TrueForAll(place => (place.PitcherTurn & ~AllTurns) == 0)
            && taken.Select(place => place.battingOrder).Distinct().Count() == taken.Count
            && taken.Exists(place => place.id == team.CaptainId), Reason.BadLineUp);
        // The cards were made from the places in the same order, so Zip pairs each place with its
        // own girl.
        Refusal.Unless(taken.Zip(cards)
            .All(entry => LineUpRules.MayStand(entry.Second!.IsPitcher(), entry.Second.IsFielder(), entry.First.Position, entry.First.PitcherTurn)),
            Reason.CannotPlayThere);
        var bound = GroupsBoundTo(c.Save);
        // Compares each pair once: for three girls 0-1, 0-2 and 1-2. GoTogether therefore has to
        // pass on the bound groups of both girls.
        Refusal.Unless(girls.Index().All(first => girls.Skip(first.Index + 1).All(second => GoTogether(first.Item!, second!, bound))),
            Reason.CannotPlayTogether);
    }

    /// The groups of the girls who are linked to each girl. They can't play in the same team.
    public static ILookup<ulong, int> GroupsBoundTo(Save save) =>
        SchoolBond.Of(save).Where(bond => bond.LinkCharacter != null)
            .ToLookup(bond => bond.userCharacterId, bond => bond.LinkCharacter!.CharacterMaster!.groupId);

    /// <summary>
    /// A girl without bonds has no entry in the lookup, which then gives an empty sequence.
    /// </summary>
    public static bool GoTogether(Character first, Character second, ILookup<ulong, int> bound) =>
        LineUpRules.CanCoexist(first.CharacterMaster!, first.Rarity, bound[first.id], second.CharacterMaster!, second.Rarity, bound[second.id]);

    static PolicyNote ChangeNote(Call c, Fields wanted)
    {
        var (note, allowed) = (c.Save.PolicyNote, c.Constants.policyNote);
        // A value missing from the request keeps its current setting, so the client can send only
        // what changed.
        note.autoSub = wanted.Read("autoSub", note.autoSub);
        note.autoSteal = wanted.Read("autoSteal", note.autoSteal);
        note.staminaBorder = wanted.Read("staminaBorder", note.staminaBorder);
        note.pickUnregisteredPitcher = wanted.Read("pickUnregisteredPitcher", note.pickUnregisteredPitcher);
        note.forceSafe = wanted.Read("forceSafe", note.forceSafe);
        note.stealBorder = wanted.Read("stealBorder", note.stealBorder);
        note.activeBenchCount = wanted.Read("activeBenchCount", note.activeBenchCount);
        // Tests the resulting note as a whole, including values that weren't sent. Stamina has a
        // range, while the other two must be in their lists.
        Refusal.Unless(note.staminaBorder >= 0 && note.staminaBorder <= allowed.staminaBorderMax && allowed.stealBorderAllowanceValue.Contains(note.stealBorder)
            && allowed.activeBenchCountAllowanceValue.Contains(note.activeBenchCount), Reason.NotPossible);
        return note;
    }
}
