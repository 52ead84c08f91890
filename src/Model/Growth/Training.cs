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

    public Potential Potential => EvaluationRankCalculator.CreatePotentialForSimulation(target, girls, stacks);
}
