namespace Quorvin.Model;

public static class SuccessCardEffects
{
    // The last one is only created by the scripts.
    static readonly Dictionary<string, SuccessCardEffectEnum> Names = System.Enum.GetValues<SuccessCardEffectEnum>()
        .Where(effect => effect != SuccessCardEffectEnum.AlwaysInvocation).ToDictionary(effect => $"{effect}");

    public static SuccessCardEffectEnum Parse(string effect) => Names.GetValueOrDefault(effect);
}
