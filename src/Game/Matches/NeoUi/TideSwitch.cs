namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.NeoLogic.LuaData;

/// Shows the orders of a menu in their stronger form, where that is worth its price. Elsewhere it says why not.
public sealed class TideSwitch : Component
{
    const int Few = 3;

    // In percent. Who first reads of it sees on the cards what it is good for.
    const int Telling = 9;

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
        bool isOurs = menu != null && Context.Sequence!.Data.CurrentTide[0].CanOperateTidalTactics(), isKnown = PrefUtil.HasKey(KnownKey);
        int gain = isOurs ? menu!.GainByTide : 0;
        Object.Active = menu?.CanEverRide == true && (isKnown || gain >= Telling);
        if (!Object.Active) return;
        var (words, whyNot) = gain > 0 ? (Localize.I.Format("MatchTacticsTideGain", gain), null)
            : !isOurs ? (WayThere, "MatchTacticsTideFromHint")
            : menu!.EnergyToRide is { } energy ? (Localize.I.Format("MatchTacticsTideTooDear", energy), "MatchTacticsTideTooDearHint")
            : (Localize.I.Format("MatchTacticsTideNoUse", menu.LittleByTide), "MatchTacticsTideNoUseHint");
        foreach (var text in gains) text.Value = words;
        Toggle.CheckButtonOff.OpenUnless(whyNot);
        if (!isKnown) After(Look, Explain);
    }

    /// What would bring the momentum. Plays are only counted where a few of them do.
    static string WayThere
    {
        get
        {
            int plays = LuaHelper.GetPlaysToRide();
            string side = Context.AtBat.IsPlayerTurn ? "Own" : "Rival";
            return plays <= Few ? Localize.I.Format($"MatchTacticsTideAfter{side}", plays) : Localize.I.Get($"MatchTacticsTideFar{side}");
        }
    }

    void Explain()
    {
        if (!Object.ActiveInTree) return;
        PrefUtil.SetInt(KnownKey, 1);
        Toggle.CheckButtonOff.Get<Hint>()!.Show();
    }
}
