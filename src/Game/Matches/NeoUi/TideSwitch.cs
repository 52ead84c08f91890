namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.NeoLogic.LuaData;

/// Shows the orders of a menu in their stronger form, where that is worth its price. Elsewhere it says why not.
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
        Object.Active = menu is { Offers.Length: > 0 };
        if (!Object.Active) return;
        var tides = Context.Sequence!.Data.CurrentTide;
        bool isOurs = tides[0].CanOperateTidalTactics();
        int gain = isOurs ? menu!.GainByTide : 0, needed = TideExtensions.ShareForOrders;
        string words = gain > 0 ? Localize.I.Format("MatchTacticsTideGain", gain) : isOurs ? Localize.I.Get("MatchTacticsTideNoUse")
            : Localize.I.Format("MatchTacticsTideFrom", needed, Math.Min(TideExtension.SharesOf(tides[0].CurrentTide(), tides[1].CurrentTide()).Own, needed - 1));
        foreach (var text in gains) text.Value = words;
        Toggle.CheckButtonOff.OpenUnless(gain > 0 ? null : isOurs ? "MatchTacticsTideNoUseHint" : "MatchTacticsTideFromHint", TideExtensions.ShareInField, TideExtensions.ShareAtBat);
        if (gain > 0 && !PrefUtil.HasKey(KnownKey)) After(Look, Explain);
    }

    void Explain()
    {
        if (!Object.ActiveInTree) return;
        PrefUtil.SetInt(KnownKey, 1);
        Toggle.CheckButtonOff.Get<Hint>()!.Show();
    }
}
