namespace Quorvin.Model;

/// Trains all starters at once with the club's supplies. Girls with the highest gain choose first.
public sealed class TeamTraining
{
    /// The materials for one girl, and where her limit breaks are placed.
    public sealed record Share(Character Girl, List<CharacterMaterial> Supplies, Excesses Breaks);

    public TeamTraining()
    {
        var stores = Stores.Held;
        List<Character> grown = [];
        var eager = Player.Team.GetTeamCharacters().Where(cell => cell.IsStartingMember).Select(cell => cell.Character).OfType<Character>()
            .Select(girl => (Girl: girl, Next: girl.NextGrowth)).Where(choice => choice.Next?.Step == GrowthStep.Training)
            .OrderByDescending(choice => Player.Team.GainBy(choice.Next!.After));
        foreach (var (girl, _) in eager)
        {
            var supplies = girl.GainsByTraining() ? AutoTraining.FairShare(girl, stores) : AutoTraining.ForBreaks(girl, stores);
            var training = new Training(girl, [], supplies, Player.LevelupCampaign.Data?.levelupCampaign);
            var after = training.AfterBreaks();
            if (supplies.Count == 0 || after.Evaluation.EvaluationScore <= girl.Evaluation.EvaluationScore) continue;
            Shares.Add(new(girl, supplies, after.Excesses - girl.Excesses));
            grown.Add(after);
            Price += training.Price;
            stores = stores.After(supplies, training.Price);
        }
        Gain = grown.Count > 0 ? Player.Team.GainBy(grown) : 0;
    }

    public List<Share> Shares { get; } = [];

    /// Whom it trains. If there are more girls than that, only the first one is named.
    public string NamesUpTo(int most)
    {
        var names = Shares.ConvertAll(share => share.Girl.ProfileMaster?.firstName);
        return names.Count <= most ? Localize.I.List(names) : Localize.I.Format("TeamNamesAndMore", names[0], names.Count - 1);
    }

    public int Price { get; }

    /// The team's gain.
    public int Gain { get; }
}
