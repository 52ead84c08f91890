namespace Quorvin.Model;

public static class SuccessCardEffects
{
    // The last one comes from the scripts alone.
    static readonly Dictionary<string, SuccessCardEffectEnum> Names = System.Enum.GetValues<SuccessCardEffectEnum>()
        .Where(effect => effect != SuccessCardEffectEnum.AlwaysInvocation).ToDictionary(effect => $"{effect}");

    public static SuccessCardEffectEnum Parse(string effect) => Names.GetValueOrDefault(effect);
}
