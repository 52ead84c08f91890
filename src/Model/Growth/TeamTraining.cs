namespace Quorvin.Model;

/// Everybody who starts trains at once, out of what the club holds. Who gains most by it chooses first.
public sealed class TeamTraining
{
    public TeamTraining()
    {
        var stores = Stores.Held;
        List<Character> grown = [];
        var eager = Player.Team.GetTeamCharacters().Where(cell => cell.IsStartingMember).Select(cell => cell.Character).OfType<Character>()
            .Select(girl => (Girl: girl, Next: girl.NextGrowth)).Where(choice => choice.Next?.Step == GrowthStep.Training && choice.Girl.GainsByTraining())
            .OrderByDescending(choice => Player.Team.GainBy(choice.Next!.After));
        foreach (var (girl, _) in eager)
        {
            var supplies = AutoTraining.FairShare(girl, stores);
            var training = new Training(girl, [], supplies, Player.LevelupCampaign.Data?.levelupCampaign);
            var after = training.After();
            if (supplies.Count == 0 || after.Evaluation.EvaluationScore <= girl.Evaluation.EvaluationScore) continue;
            Supplies.Add((girl, supplies));
            grown.Add(after);
            Price += training.Price;
            stores = stores.After(supplies, training.Price);
        }
        Gain = grown.Count > 0 ? Player.Team.GainBy(grown) : 0;
    }

    public List<(Character Girl, List<CharacterMaterial> Supplies)> Supplies { get; } = [];
    public int Price { get; }

    /// What the team gets out of it.
    public int Gain { get; }
}
