using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// What a girl gets out of cards and materials that are used up for her. The game shows it beforehand, the server does it.
public sealed class Training(Character target, List<Character> girls, List<CharacterMaterial> stacks, LevelupCampaign? campaign)
{
    /// Of each kind.
    public const int MostGirls = 10, MostStacks = 10;

    /// The amounts of the stacks are what is used up of them.
    int Pieces => girls.Count + stacks.Sum(stack => stack.amount);

    public int Price => target.GetConsumeClubBudget(Pieces);

    public int Experience => girls.Sum(girl => CharacterLevelupExtensions.GetLevelupExp(girl, target, campaign))
        + stacks.Sum(stack => CharacterLevelupExtensions.GetLevelupExp(stack, target, campaign) * stack.amount);

    /// The limits that she breaks.
    public int Breaks => target.CalculateEstimatedExcessesCount(stacks, girls);

    /// What she needs no more for her last level when all of it brings that much more. The most precious pieces come first.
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

    /// She afterwards. The limits that she breaks are still to be placed.
    public Character After()
    {
        var after = target.DeepCopy();
        after.id = target.id;
        after.AddExperience(Experience);
        after.potential = Potential;
        after.RefreshStatus();
        return after;
    }

    /// She afterwards, with each broken limit where it helps most.
    public Character AfterBreaks() => After().WithBreaks(Breaks);

    public Potential Potential => EvaluationRankCalculator.CreatePotentialForSimulation(target, girls, stacks);
}
