namespace Quorvin.GUI;

/// Writes the value of a slider into the text beside it; one from 0 to 1 shows per cent.
public sealed class ShownNumber : Component
{
    [Layout] readonly Slider of = null!;

    protected override void OnCreated() => Watch(() => of.Value, value => Get<Text>()!.Value = $"{MathF.Round(of.Max <= 1 ? value * 100 : value)}");
}
