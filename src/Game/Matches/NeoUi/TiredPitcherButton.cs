namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// Replaces the player's pitcher. It appears on her card when she is tired, or has allowed many runs and another would do better,
/// together with the reason. During play it requests the change, and the match stops for it as soon as possible.
public sealed class TiredPitcherButton : Component, NeoMatchUiGadget
{
    [Layout] readonly Text label = null!, reason = null!;

    TacticsDisplay? orders;
    (ulong Pitcher, ulong Batter) judged;

    TacticsDisplay Orders => orders ??= NeoMatchGadgetController.Get<TacticsDisplay>()[0];

    /// After a step, the data is ahead of what is shown, so the button mustn't vanish before the play is over.
    public ReloadType ReloadType => ReloadType.Delay;

    /// The player has requested the change, and the match can stop for it now.
    public static bool IsWanted => IsDue && NeoMatchGadgetController.Get<TacticsDisplay>().Any(orders => orders.IsToRelieve);

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(Press);
        Watch(() => Orders.IsToRelieve, comes => label.Key = comes ? "MatchBenchRelieveComes" : "MatchBenchRelieve");
        Watch(() => Orders.IsToRelieve || reason.Value != "", isWorthIt => Get<ButtonFace>()!.Kind = isWorthIt ? "primary" : "secondary");
    }

    protected override void OnFrame()
    {
        if (Context.Displays.Speed?.HearsThroughScene(Get<Button>()!) == true) Press();
    }

    void Press()
    {
        if (Speed.IsWaiting)
        {
            Orders.Relieve();
            return;
        }
        Orders.IsToRelieve = true;
        if (Context.Sequence?.IsAtBatDecided == false) Speed.Call();    // otherwise the player's own side may be at bat next
    }

    public void Reload() => Object.Active = Helps;
    public void OnStop() => Reload();
    public void OnPlay() => Reload();
    public void OnWildView(bool on) => Object.Active = !on && Helps;
    public void OnDramaMode(bool on) => Object.Active = !on && Helps;

    bool Helps
    {
        get
        {
            // The button only appears when the play that caused it is over, because the change is meant for the next batter.
            if (!IsDue || Orders.HasReliefCard || !Object.Active && Context.Sequence!.IsAtBatDecided) return false;
            Judge();
            return reason.Value != "" || Orders.IsToRelieve || Context.LogicCore.IsPitcherTired && (!Speed.IsWaiting || PitcherWatch.Relief != null);
        }
    }

    /// Judges once for each batter. If no change is possible any more, the reason stays, except for a new pitcher, because it may
    /// contain her own name.
    void Judge()
    {
        var atBat = Context.LogicCore.CurrentInning().atBatInfo;
        var now = (atBat.pitcher.id, atBat.hitter.id);
        if (now == judged) return;
        if (PitcherWatch.Relief != null)
        {
            judged = now;
            Say(ReliefOutlook.OfBest()?.Reason ?? "");
        }
        else if (now.Item1 != judged.Pitcher) Say("");
    }

    void Say(string words)
    {
        reason.Value = words;
        reason.Object.Parent!.Active = words != "";
    }

    static bool IsDue => Context.Sequence is { DramaViewEnable: false } && PitcherWatch.MayRelieve;
}
