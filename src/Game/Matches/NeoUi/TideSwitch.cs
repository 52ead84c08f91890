namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.NeoLogic.LuaData;

/// Shows the orders of a menu in their stronger form, where that is worth its price. Until the momentum is ours it says what is missing.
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
        var tides = Context.Sequence!.Data.CurrentTide;
        bool isOurs = tides[0].CanOperateTidalTactics();
        int gain = isOurs && menu != null ? menu.GainByTide : 0;
        Object.Active = isOurs ? gain > 0 : menu is { Offers.Length: > 0 };
        if (!Object.Active) return;
        int needed = TideExtensions.ShareForOrders, share = Math.Min(TideExtension.SharesOf(tides[0].CurrentTide(), tides[1].CurrentTide()).Own, needed - 1);
        foreach (var text in gains) text.Value = isOurs ? Localize.I.Format("MatchTacticsTideGain", gain) : Localize.I.Format("MatchTacticsTideFrom", needed, share);
        Toggle.CheckButtonOff.OpenUnless(isOurs ? null : "MatchTacticsTideFromHint", needed);
        if (isOurs && !PrefUtil.HasKey(KnownKey)) After(Look, Explain);
    }

    void Explain()
    {
        if (!Object.ActiveInTree) return;
        PrefUtil.SetInt(KnownKey, 1);
        Toggle.CheckButtonOff.Get<Hint>()!.Show();
    }
}
