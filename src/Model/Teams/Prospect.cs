using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// A girl outside of the team who would make it stronger after the training that the club can give her now.
/// <param name="Gain">The gain in the team's strength.</param>
/// <param name="Place">The position in which she would help most.</param>
public sealed record Prospect(Character Girl, int Gain, Position.Index Place)
{
    /// As a fraction of the team's strength. Smaller gains aren't mentioned, unless the player is looking for a girl to train.
    const double LeastGain = 0.01, LeastForTrainer = 0.001;

    // Limits for the number of girls, because finding their possible training takes a while.
    const int MostTried = 8, MostForPlace = 2;

    /// The suggestion as text.
    public string Words => Localize.I.Format("TeamWayTraining", Player.Team.NameOf(Girl, Girl.ProfileMaster?.CardName), Gain);

    /// The girl with the highest gain for the team, if any. Better cards of girls who are already in the team come first, because the player knows them.
    /// <param name="forTrainer">Once all players of the team are trained, includes better girls for the bench.</param>
    public static Prospect? Find(bool forTrainer = false)
    {
        double least = Player.Team.StrengthWith() * (forTrainer ? LeastForTrainer : LeastGain);
        var playing = Player.Team.GetTeamCharacters().Where(cell => cell.Plays).Select(cell => cell.Character?.CharacterProfileId).ToHashSet();
        return Compare(forTrainer).Where(prospect => prospect.Gain > least)
            .MaxBy(prospect => (playing.Contains(prospect.Girl.CharacterProfileId), prospect.Gain));
    }

    /// The girl who would help most in the position of a player who is too weak and can't improve now.
    public static Prospect? InsteadOf(Character weak) => Player.Team.GetTeamCharacters().Find(cell => cell.id == weak.id) is { } place
        ? Compare().Where(prospect => prospect.Gain > 0 && prospect.Place == place.TargetPosition).MaxBy(prospect => prospect.Gain) : null;

    /// Everybody who could play for the team one day, one after the other. Who doesn't gain anything yet still lacks supplies.
    public static IEnumerable<Prospect> Compare(bool forTrainer = false)
    {
        var cells = Player.Team.GetTeamCharacters();
        if (forTrainer) cells = cells.Completed(MyOrder.StartingMemberOrderMax + cells.SeatsOnBench());
        int now = Player.Team.StrengthOf(cells);
        return Promising(cells, forTrainer).Select(choice => new Prospect(choice.Girl, GainWith(choice.Girl, choice.Place), choice.Place.TargetPosition));

        int GainWith(Character girl, TeamCharacter place) => girl.NextGrowth is not { After: var grown } ? 0
            : Player.Team.StrengthOf(cells.FindAll(cell => cell.id != girl.id).ConvertAll(cell => cell == place ? cell.PlayedBy(grown) : cell)) - now;
    }

    /// Girls who would be better than a member at their highest level. Nobody replaces the captain.
    static IEnumerable<(Character Girl, TeamCharacter Place)> Promising(List<TeamCharacter> cells, bool forBench)
    {
        var captain = Player.Team.Data?.order?.Captain;
        var playing = cells.FindAll(cell => cell is { Plays: true, Character: not null });
        var bench = cells.FindAll(cell => !cell.Plays);
        var free = bench.FindAll(cell => cell.id == 0);
        // Only the best of equal cards: the others can raise its limits.
        return Player.Character.Trainable.GroupBy(girl => girl.CharacterMaster!.groupId)
            .Select(cards => cards.MaxBy(girl => girl.Evaluation.EvaluationScoreRaw)!)
            .Where(girl => playing.TrueForAll(cell => cell.CanCoexistWith(girl)))
            .SelectMany(girl => RivalsOf(girl, girl.GrownTo(girl.GetMaxLevel())))
            // The strength counts differently in each place.
            .GroupBy(choice => choice.Place).SelectMany(rivals => rivals.OrderByDescending(choice => choice.Lead).Take(MostForPlace))
            .OrderByDescending(choice => choice.Lead).Take(MostTried).Select(choice => (choice.Girl, choice.Place));

        IEnumerable<(Character Girl, TeamCharacter Place, int Lead)> RivalsOf(Character girl, Character grown)
        {
            if (WeakestOf(playing) is { Lead: > 0 } starter) yield return starter;
            if (forBench && bench.TrueForAll(cell => cell.CanCoexistWith(girl)) && WeakestOf(free.Count > 0 ? free : bench) is { Lead: > 0 } substitute)
                yield return substitute;

            (Character, TeamCharacter, int Lead) WeakestOf(List<TeamCharacter> places) => places
                .Where(cell => cell.IsOpenTo(grown) && (cell.id != captain?.id || captain.CharacterProfileId == girl.CharacterProfileId))
                .Select(cell => (girl, cell, Lead: cell.PlayedBy(grown).EvaluationScore - cell.EvaluationScore)).DefaultIfEmpty().MaxBy(choice => choice.Lead);
        }
    }
}
