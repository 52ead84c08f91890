namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;

/// Shows the orders of a menu in their stronger form, where that is worth its price. The first time it says what that means.
public sealed class TideSwitch : Component
{
    const string KnownKey = "MATCH_TIDE_KNOWN";

    // Until everything around it has taken its place.
    const float Look = 0.8f;

    [Layout] readonly Text[] gains = [];

    ToggleButton Toggle => Get<ToggleButton>()!;

    public void Set(Action<bool> ride) => Toggle.Set(ride);

    /// <param name="menu">Null in a lesson about something else.</param>
    public void Offer(OrderMenu? menu)
    {
        Toggle.SetState(false);
        int gain = menu?.GainByTide ?? 0;
        Object.Active = gain > 0;
        if (gain == 0) return;
        foreach (var text in gains) text.Value = Localize.I.Format("MatchTacticsTideGain", gain);
        if (!PrefUtil.HasKey(KnownKey)) After(Look, Explain);
    }

    void Explain()
    {
        if (!Object.ActiveInTree) return;
        PrefUtil.SetInt(KnownKey, 1);
        Toggle.CheckButtonOff.Get<Hint>()!.Show();
    }
}
