namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.NeoLogic.LuaData;

/// Shows the orders of a menu in their stronger form. It is only there where that is worth its price.
public sealed class TideSwitch : Component
{
    // In percent. Who first reads of it sees on the cards what it is good for.
    const int Telling = 9;

    // Of 100. Before that the meter looks even, and nobody sees what there is to ride.
    const int ClearlyOurs = 60;

    const string KnownKey = "MATCH_TIDE_KNOWN";

    // Until everything around it has taken its place.
    const float Look = 0.8f;

    [Layout] readonly Text[] gains = [];

    /// There is room to tell of it, from the match on after the one in which she has met momentum. Elsewhere it only comes once she knows it.
    [Layout] readonly bool introduces;

    ToggleButton Toggle => Get<ToggleButton>()!;

    public void Set(Action<bool> ride) => Toggle.Set(ride);

    /// <param name="menu">Null in a lesson about something else.</param>
    public void Offer(OrderMenu? menu)
    {
        Toggle.SetState(false);
        bool isKnown = PrefUtil.HasKey(KnownKey);
        var best = menu != null && Context.Sequence!.Data.CurrentTide[0].CanOperateTidalTactics() ? menu.GainByTide : null;
        Object.Active = isKnown ? best >= 1 : introduces && Context.GameData is { IsFirstAlone: false } && best >= Telling && Share >= ClearlyOurs;
        if (!Object.Active) return;
        foreach (var text in gains) text.Value = Localize.I.Format("MatchTacticsTideGain", best);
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
