using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Data.TacticGroup;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// With all orders, and a hand that gives them.
public abstract class OrdersOnScreen : MatchOnScreen
{
    protected const int AtBat = 2, InField = 1; // who bats first with all even and odd seeds

    protected override int[] Playbook => AllOrders;

    protected static LogicCore Core => Context.GameData!.LogicCore;

    /// At the first question.
    protected void Stop(int seed = 1)
    {
        Open(seed, SimpleStopTiming.AtPinchOrChance);
        PlayOn(() => Speed.IsStop);
        host.Seconds(0.5f);
    }

    /// At bat before the first who has a card for it.
    protected void StopWithCard(int seed, int order = SwingForPower)
    {
        Open(seed, speed: SecondSpeed);
        Speed.StopDelay();
        do
        {
            if (Speed.IsStop) NextAtBat();
            host.Until(() => Speed.IsStop, mostFrames: 5000);
            host.Seconds(3); // the scene of those who play by themselves is over
        }
        while ((Context.AtBat.IsPlayerTurn || order == PinchHitter) && Scene.Object.Find($"tactic{order}") == null);  // she waits for the fourth inning
    }

    protected void Press(string name)
    {
        host.Tap(name);
        host.Seconds(0.5f);
    }

    protected void Give(int group) => Press($"tactic{group}");
}
