namespace Quorvin.Model;

public static class SuccessCardConditions
{
    static readonly Dictionary<string, SuccessCardConditionEnum> Names = System.Enum.GetValues<SuccessCardConditionEnum>().ToDictionary(condition => $"{condition}");

    public static SuccessCardConditionEnum Parse(string condition) => Names.TryGetValue(condition, out var known) ? known
        : throw new ArgumentOutOfRangeException("不正の発動条件", new ArgumentException("UnknowCondition"));
}
