namespace Quorvin.Match.Game.NeoUi;

/// Whom the mood of the game favours.
public sealed class NeoTideMeterDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly Gauge meter = null!;

    public bool Tutorial { get; set; }
    public ReloadType ReloadType => ReloadType.Delay;

    public void Reload()
    {
        int[] tides = [.. LogicCore.GetCurrentTide().Select(tide => tide.CurrentTide())];
        int own = tides[Context.GameData!.isBatFirst ? 0 : 1], both = tides.Sum();
        meter.Value = both > 0 ? (float)own / both : 0.5f;
    }
}
