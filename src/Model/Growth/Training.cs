using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// The effect of using up cards and materials for a girl. The game uses this for previews, and the server for the result.
public sealed class Training(Character target, List<Character> girls, List<CharacterMaterial> stacks, LevelupCampaign? campaign)
{
    /// The maximum of each kind.
    public const int MostGirls = 10, MostStacks = 10;

    /// The amounts of the stacks are those to use up.
    int Pieces => girls.Count + stacks.Sum(stack => stack.amount);

    public int Price => target.GetConsumeClubBudget(Pieces);

    public int Experience => girls.Sum(girl => CharacterLevelupExtensions.GetLevelupExp(girl, target, campaign))
        + stacks.Sum(stack => CharacterLevelupExtensions.GetLevelupExp(stack, target, campaign) * stack.amount);

    /// The number of limit breaks.
    public int Breaks => target.CalculateEstimatedExcessesCount(stacks, girls);

    /// The materials that aren't needed for her highest level if the training brings this much more. Valuable pieces are returned first.
    public List<CharacterMaterial> Spared(double bonus)
    {
        double surplus = Experience * bonus - target.MissingExperience;
        List<CharacterMaterial> spared = [];
        foreach (var (stack, worth) in stacks.Where(stack => stack.CharacterMaster?.SupplyKind == SupplyKind.Levels)
            .Select(stack => (stack, Worth: CharacterLevelupExtensions.GetLevelupExp(stack, target, campaign) * bonus)).OrderByDescending(part => part.Worth))
        {
            int pieces = (int)Math.Clamp(surplus / worth, 0, stack.amount);
            surplus -= pieces * worth;
            if (pieces > 0) spared.Add(new() { id = stack.id, characterId = stack.characterId, amount = pieces });
        }
        return spared;
    }

    /// The girl afterwards, before her limit breaks are placed.
    public Character After()
    {
        var after = target.DeepCopy();
        after.id = target.id;
        after.AddExperience(Experience);
        after.potential = Potential;
        after.RefreshStatus();
        return after;
    }

    /// The girl afterwards, with each limit break where it helps most.
    public Character AfterBreaks() => After().WithBreaks(Breaks);

    public Potential Potential => EvaluationRankCalculator.CreatePotentialForSimulation(target, girls, stacks);
}
