/*
 * Splits the price of a field level into club budget and everything else, both decided by
 * IsClubBudget.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public static class DrillFieldLevelupRequirementExtension
{
    /// <summary>
    /// Gives the first such row, or null if the price needs no club budget.
    /// </summary>
    public static DrillFieldLevelupRequirement? GetClubBudget(this IEnumerable<DrillFieldLevelupRequirement> requirements) =>
        requirements.FirstOrDefault(cost => cost.IsClubBudget());

    public static IEnumerable<DrillFieldLevelupRequirement> GetItems(this IEnumerable<DrillFieldLevelupRequirement> requirements) =>
        requirements.Where(cost => !cost.IsClubBudget());
}
