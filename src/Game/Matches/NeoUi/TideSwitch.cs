namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.NeoLogic.LuaData;

/// Shows the orders of a menu in their stronger form. Who knows it always finds it in its place, closed where that wouldn't be worth its price.
public sealed class TideSwitch : Component
{
    // In percent. Who first reads of it sees on the cards what it is good for.
    const int Telling = 9;

    // Of 100. Before that the meter looks even, and nobody sees what there is to ride.
    const int ClearlyOurs = 60;

    const string KnownKey = "MATCH_TIDE_KNOWN";

    // Until everything around it has taken its place.
    const float Look = 0.8f;

    /// What it gives, or what it still takes to open it.
    [Layout] readonly Text gain = null!;

    /// There is room to tell of it, once she may have met momentum. Elsewhere it only comes once she knows it.
    [Layout] readonly bool introduces;

    ToggleButton Toggle => Get<ToggleButton>()!;

    public void Set(Action<bool> ride) => Toggle.Set(ride);

    /// <param name="menu">Null in a lesson about something else.</param>
    public void Offer(OrderMenu? menu)
    {
        Toggle.SetState(menu is { IsRidden: true });
        bool isKnown = PrefUtil.HasKey(KnownKey), isOurs = Context.Sequence!.Data.CurrentTide[0].CanOperateTidalTactics();
        var best = isOurs ? menu?.GainByTide : null;
        Object.Active = isKnown ? menu?.Cards.Length > 0 : introduces && Context.GameData is { IsFirstAlone: false } && best >= Telling && Share >= ClearlyOurs;
        if (!Object.Active) return;
        var hint = Toggle.CheckButtonOff.Get<Hint>()!;
        hint.Hide();      // the switch moves with the cards
        Toggle.CheckButtonOff.Interactable = best != null;
        (gain.Value, hint.WhyNot) = best != null ? (Localize.I.Format(menu!.RidesOnOthers ? "MatchTacticsTideGainOthers" : "MatchTacticsTideGain", best), null)
            : !isOurs ? (Localize.I.Format("MatchTacticsTideLow", Math.Max(1, TideExtensions.ShareToRide - Share)),      // both are rounded
                Localize.I.Format("MatchTacticsTideHint", Share, TideExtensions.ShareToRide))
            : menu!.PriceToRide is { } price ? (Localize.I.Format("MatchTacticsTideShort", price - Context.LogicCore.RemainCost), null)
            : (Localize.I.Get("MatchTacticsTideLittle"), Localize.I.Get("MatchTacticsTideLittleHint"));
        if (!isKnown) After(Look, Explain);
    }

    static int Share => Context.Sequence!.Data.CurrentTide is [var own, var rival, ..] ? Momentum.SharesOf(own.CurrentTide(), rival.CurrentTide()).Own : 0;

    void Explain()
    {
        if (!Object.ActiveInTree) return;
        PrefUtil.SetInt(KnownKey, 1);
        Toggle.CheckButtonOff.Get<Hint>()!.Show();
    }
}
