namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// Passes events of the match on to all gadgets below it. If a gadget fails, the others and the match go on.
public sealed class NeoMatchGadgetController : Component
{
    static readonly PerWorld<List<NeoMatchUiGadget>> Gadgets = new(() => []);
    static readonly PerWorld<HashSet<NeoMatchUiGadget>> Failed = new(() => []);
    static readonly PerWorld<bool> ShowsLineUps = new(() => false);

    protected override void OnCreated() => Gadgets.Value = Object.AllInChildren<NeoMatchUiGadget>(inactive: true);
    protected override void OnDestroyed() => (Gadgets.Value, Failed.Value, ShowsLineUps.Value) = ([], [], false);

    public static void Reload(ReloadType reloadType)
    {
        AtBatFromSimulator.ClearCache(keepBefore: true);
        Tell<NeoMatchUiGadget>(gadget =>
        {
            if (reloadType == ReloadType.All || gadget.ReloadType == ReloadType.All || gadget.ReloadType == reloadType) gadget.Reload();
        });
    }

    public static void Reload<T>() where T : NeoMatchUiGadget
    {
        AtBatFromSimulator.ClearCache(keepBefore: true);
        Tell<T>(gadget => gadget.Reload());
    }

    /// In the order of the layout.
    public static new List<T> Get<T>() where T : NeoMatchUiGadget => [.. Gadgets.Value.OfType<T>()];

    public static void Play()
    {
        if (ShowsLineUps.Value) WildView(false);
        Tell<NeoMatchUiGadget>(gadget => gadget.OnPlay());
    }

    public static void Stop() => Tell<NeoMatchUiGadget>(gadget => gadget.OnStop());

    public static void WildView(bool on)
    {
        ShowsLineUps.Value = on;
        Tell<NeoMatchUiGadget>(gadget => gadget.OnWildView(on));
    }

    public static void DramaMode(bool on) => Tell<NeoMatchUiGadget>(gadget => gadget.OnDramaMode(on));

    static void Tell<T>(Action<T> call) where T : NeoMatchUiGadget
    {
        foreach (var gadget in Get<T>())
            try { call(gadget); }
            catch (Exception e)
            {
                // Each gadget is only reported once, because it would fail again at every at-bat.
                if (Failed.Value.Add(gadget)) World.Current.Report(e, (gadget as Component)?.Object);
            }
    }
}
