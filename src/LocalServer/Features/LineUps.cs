/*
 * Serves the saved team and the policy notes, for reading and for changes. Both kinds of change
 * write into the saved object, check the result as a whole and return that object as the answer.
 */
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// The team: who plays where, and what it does by itself.
sealed class LineUps : Feature
{
    const int Starters = 9;

    public LineUps()
    {
        Get("/order", c => new PlayerTeam { order = c.Save.Team });
        Patch("/order", c => new PlayerTeam { order = Change(c.Save, c.Part("order")) });
        Get("/policy_notes", c => new PlayerPolicyNote { policyNote = c.Save.PolicyNote });
        Patch("/policy_notes", c => new PlayerPolicyNote { policyNote = Change(c, c.Part("policyNote")) });
    }

    /// <summary>
    /// Replaces the places and the captain together, since the captain must be one of the girls
    /// placed. Check looks at the finished team.
    /// </summary>
    static Team Change(Save save, Fields wanted)
    {
        var team = save.Team;
        (team.Characters, team.CaptainId) = (wanted.Read<List<TeamCharacter>>("characters"), wanted.Read<ulong>("captainId"));
        Check(save, team);
        return team;
    }

    /// A team that can play: nine places in the field, each taken once, by girls of this school.
    public static void Check(Save save, Team team)
    {
        // An id of 0 marks an empty place, which none of the rules below count.
        var taken = team.Characters.Where(place => place.id != 0).ToArray();
        var starters = taken.Where(place => place.battingOrder <= Starters).ToArray();
        var girls = taken.Select(place => save.Cards.Look(place.id)).ToArray();
        // Unknown girls are reported first, with a reason of their own.
        Refusal.Unless(girls.All(girl => girl != null), Reason.UnknownCard);
        // Comparing the sorted numbers with 1 to 9 finds gaps, doubles and a wrong count in one
        // step: 1 to 8 with a second 8 fails. The positions work the same way, starting at the
        // pitcher. Everyone else must be a bench member, so 14 girls need 5 free places there. The
        // captain may sit on the bench.
        Refusal.Unless(starters.Select(place => place.battingOrder).Order().SequenceEqual(Enumerable.Range(1, Starters))
            && starters.Select(place => place.position).Order().SequenceEqual(Enumerable.Range((int)Position.Index.Pitcher, Starters))
            && taken.Except(starters).All(place => place.IsBenchMember) && taken.Length - Starters <= team.AvailableBench
            && taken.Select(place => place.battingOrder).Distinct().Count() == taken.Length
            && taken.Select(place => place.id).Distinct().Count() == taken.Length
            && taken.Any(place => place.id == team.CaptainId), Reason.BadLineUp);
    }

    static PolicyNote Change(Call c, Fields wanted)
    {
        var (note, allowed) = (c.Save.PolicyNote, c.Constants.policyNote);
        // A field that is missing from the request keeps its saved value, so a request can change
        // a single setting.
        note.autoSub = wanted.Read("autoSub", note.autoSub);
        note.autoSteal = wanted.Read("autoSteal", note.autoSteal);
        note.staminaBorder = wanted.Read("staminaBorder", note.staminaBorder);
        note.pickUnregisteredPitcher = wanted.Read("pickUnregisteredPitcher", note.pickUnregisteredPitcher);
        note.forceSafe = wanted.Read("forceSafe", note.forceSafe);
        note.stealBorder = wanted.Read("stealBorder", note.stealBorder);
        note.activeBenchCount = wanted.Read("activeBenchCount", note.activeBenchCount);
        // Checked after merging, so kept values are tested as well. The stamina border may be 0 or
        // the maximum itself; the other two must be among the listed values.
        Refusal.Unless(note.staminaBorder >= 0 && note.staminaBorder <= allowed.staminaBorderMax && allowed.stealBorderAllowanceValue.Contains(note.stealBorder)
            && allowed.activeBenchCountAllowanceValue.Contains(note.activeBenchCount), Reason.NotPossible);
        return note;
    }
}
