using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The team: who plays where, and what it does by itself.
sealed class LineUps : Feature
{
    const int Starters = 9;
    const Position.PitcherTurn AllTurns = Position.PitcherTurn.Starter | Position.PitcherTurn.Relief | Position.PitcherTurn.Stopper;

    public LineUps()
    {
        Get("/order", c => new PlayerTeam { order = c.Save.Team });
        Patch("/order", c => new PlayerTeam { order = ChangeTeam(c, c.Part("order")) });
        Get("/policy_notes", c => new PlayerPolicyNote { policyNote = c.Save.PolicyNote });
        Patch("/policy_notes", c => new PlayerPolicyNote { policyNote = ChangeNote(c, c.Part("policyNote")) });
    }

    static Team ChangeTeam(Call c, Fields wanted)
    {
        var team = c.Save.Team;
        team.Characters = SupplementalAutoFill.FillPitcherTurn(wanted.Read<List<TeamCharacter?>>("characters").OfType<TeamCharacter>().Where(place => place.id != 0).ToList());
        team.CaptainId = wanted.Read<ulong>("captainId");
        Check(c);
        return team;
    }

    /// A team that can play: nine places in the field, each taken once, by girls of this school who go together.
    public static void Check(Call c)
    {
        var team = c.Save.Team;
        var taken = team.Characters.Where(place => place.id != 0).ToArray();
        var starters = taken.Where(place => place.battingOrder <= Starters).ToArray();
        var girls = taken.Select(place => c.Save.Cards.Look(place.id)).OfType<Character>().ToArray();
        Refusal.Unless(girls.Length == taken.Length, Reason.UnknownCard);
        Refusal.Unless(starters.Select(place => place.battingOrder).Order().SequenceEqual(Enumerable.Range(1, Starters))
            && starters.Select(place => place.position).Order().SequenceEqual(Enumerable.Range((int)Position.Index.Pitcher, Starters))
            && taken.Except(starters).All(place => place.IsBenchMember && LineUpRules.IsOpen(place.battingOrder, team.AvailableBench))
            && taken.All(place => (place.PitcherTurn & ~AllTurns) == 0)
            && taken.Select(place => place.battingOrder).Distinct().Count() == taken.Length
            && taken.Select(place => place.id).Distinct().Count() == taken.Length
            && taken.Any(place => place.id == team.CaptainId) && GoTogether(girls), Reason.BadLineUp);
    }

    static bool GoTogether(Character[] girls)
    {
        var cards = girls.Select(girl => girl.CharacterMaster).OfType<Model.Master.Character>().ToArray();
        return cards.Index().All(first => cards.Skip(first.Index + 1).All(
            second => LineUpRules.CanCoexist(first.Item, first.Item.Rarity, [], second, second.Rarity, [])));
    }

    static PolicyNote ChangeNote(Call c, Fields wanted)
    {
        var (note, allowed) = (c.Save.PolicyNote, c.Constants.policyNote);
        note.autoSub = wanted.Read("autoSub", note.autoSub);
        note.autoSteal = wanted.Read("autoSteal", note.autoSteal);
        note.staminaBorder = wanted.Read("staminaBorder", note.staminaBorder);
        note.pickUnregisteredPitcher = wanted.Read("pickUnregisteredPitcher", note.pickUnregisteredPitcher);
        note.forceSafe = wanted.Read("forceSafe", note.forceSafe);
        note.stealBorder = wanted.Read("stealBorder", note.stealBorder);
        note.activeBenchCount = wanted.Read("activeBenchCount", note.activeBenchCount);
        Refusal.Unless(note.staminaBorder >= 0 && note.staminaBorder <= allowed.staminaBorderMax && allowed.stealBorderAllowanceValue.Contains(note.stealBorder)
            && allowed.activeBenchCountAllowanceValue.Contains(note.activeBenchCount), Reason.NotPossible);
        return note;
    }
}
