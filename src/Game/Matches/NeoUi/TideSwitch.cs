namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.NeoLogic.LuaData;

/// Switches the orders of a menu to their stronger form. It is visible while that helps: the player's side has enough momentum,
/// and she can pay for the stronger form of a card. An arrow marks these cards.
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

    [Layout] readonly OrderRow row = null!;

    ToggleButton Toggle => Get<ToggleButton>()!;

    protected override void OnCreated()
    {
        Toggle.Set(row.RideTide);
        row.OnUnfold = Offer;
    }

    /// <param name="menu">Null in a lesson about something else.</param>
    public void Offer(OrderMenu? menu)
    {
        Toggle.SetState(menu is { IsRidden: true });
        bool isKnown = PrefUtil.HasKey(KnownKey);
        var best = Context.Sequence!.Data.CurrentTide[0].IsToBeRidden() ? menu?.GainByTide : null;
        Object.Active = isKnown ? best != null
            : introduces && Context.GameData is { IsFirstAlone: false } && best >= LeastToIntroduce && Share >= ClearlyOurs;
        foreach (var item in row.Items) item.MarkTide(Object.Active);
        if (!Object.Active) return;
        Toggle.CheckButtonOff.Get<Hint>()!.Hide();      // the switch moves with the cards
        foreach (var face in new[] { Toggle.CheckButtonOn, Toggle.CheckButtonOff })
            face.Object.Find<Text>("gain").Value = Localize.I.Format("MatchTacticsTideGain", best);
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
