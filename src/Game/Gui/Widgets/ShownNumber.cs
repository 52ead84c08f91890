namespace Quorvin.GUI;

/// Shows the value of a slider in the text beside it. A range from 0 to 1 is shown in percent.
public sealed class ShownNumber : Component
{
    [Layout] readonly Slider of = null!;

    protected override void OnCreated() => Watch(() => of.Value, value => Get<Text>()!.Value = $"{MathF.Round(of.Max <= 1 ? value * 100 : value)}");
}
