namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.NeoLogic.LuaData;

/// Switches the orders of a menu to their stronger form. It is visible while the player's side has enough momentum, and disabled
/// if the stronger form isn't worth its price.
public sealed class TideSwitch : Component
{
    // In percent. The switch first appears when it adds at least this much, so that the cards clearly show its use.
    const int LeastToIntroduce = 9;

    // Of 100. Below this value the meter looks even.
    const int ClearlyOurs = 60;

    const string KnownKey = "MATCH_TIDE_KNOWN";

    // Time until everything around it is in place.
    const float Look = 0.8f;

    /// Here there is room to explain it, once the player may have met momentum. In other places it only appears after that
    /// explanation.
    [Layout] readonly bool introduces;

    ToggleButton Toggle => Get<ToggleButton>()!;

    public void Set(Action<bool> ride) => Toggle.Set(ride);

    /// <param name="menu">Null in a lesson about something else.</param>
    public void Offer(OrderMenu? menu)
    {
        Toggle.SetState(menu is { IsRidden: true });
        bool isKnown = PrefUtil.HasKey(KnownKey), isOurs = Context.Sequence!.Data.CurrentTide[0].IsToBeRidden();
        var best = isOurs ? menu?.GainByTide : null;
        Object.Active = isKnown ? isOurs && menu?.Offers.Length > 0
            : introduces && Context.GameData is { IsFirstAlone: false } && best >= LeastToIntroduce && Share >= ClearlyOurs;
        if (!Object.Active) return;
        Toggle.CheckButtonOff.Get<Hint>()!.Hide();      // the switch moves with the cards
        Toggle.CheckButtonOff.Interactable = best != null;
        Tell(best != null ? Localize.I.Format("MatchTacticsTideGain", best)
            : Localize.I.Get(menu!.PriceToRide > Context.LogicCore.RemainCost ? "MatchTacticsTideShort" : "MatchTacticsTideLittle"));
        if (!isKnown) After(Look, Explain);
    }

    /// On both sides of the switch.
    void Tell(string words)
    {
        foreach (var face in new[] { Toggle.CheckButtonOn, Toggle.CheckButtonOff }) face.Object.Find<Text>("gain").Value = words;
    }

    static int Share => Context.Sequence!.Data.CurrentTide is [var own, var rival, ..] ? Momentum.SharesOf(own.CurrentTide(), rival.CurrentTide()).Own : 0;

    void Explain()
    {
        if (!Object.ActiveInTree) return;
        PrefUtil.SetInt(KnownKey, 1);
        Toggle.CheckButtonOff.Get<Hint>()!.Show();
    }
}
