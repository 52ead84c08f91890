/*
 * Translates the name of a card condition into its enum value, using a dictionary built once from
 * the enum itself, so new members are included without further changes.
 */
namespace Quorvin.Model;

public static class SuccessCardConditions
{
    static readonly Dictionary<string, SuccessCardConditionEnum> Names = System.Enum.GetValues<SuccessCardConditionEnum>()
        .ToDictionary(condition => $"{condition}");

    /// <summary>
    /// The name has to match exactly, including case; an unknown one throws.
    /// </summary>
    public static SuccessCardConditionEnum Parse(string condition) => Names.TryGetValue(condition, out var known) ? known
        : throw new ArgumentOutOfRangeException("There is no such condition", new ArgumentException("UnknownCondition"));
}
