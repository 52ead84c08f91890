/*
 * Watches the shared stamina value and hands it to ActTexts.Show, which ignores null.
 */
namespace Quorvin.GUI;

/// Shows only the stamina.
public sealed class ActGaugeHeader : Component
{
    [Layout] readonly Text actGauge = null!;
    [Layout] readonly Gauge? actBar;

    protected override void OnCreated() => Watch(() => ActTexts.Act, act => ActTexts.Show(act, actGauge, actBar));
}
