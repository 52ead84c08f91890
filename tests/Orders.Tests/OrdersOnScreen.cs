using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Data.TacticGroup;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// For tests with all orders, which can also give them.
public abstract class OrdersOnScreen : MatchOnScreen
{
    protected const int AtBat = 2, InField = 1; // with even seeds the player's side bats first, with odd ones the rivals

    protected override int[] Playbook => AllOrders;

    protected static LogicCore Core => Context.GameData!.LogicCore;

    /// Plays up to the first question.
    protected void Stop(int seed = 1)
    {
        Open(seed, SimpleStopTiming.AtPinchOrChance);
        PlayOn(() => Speed.IsStop);
        host.Seconds(0.5f);
    }

    /// Plays up to the first batter for whom there is a card with this order.
    protected void StopWithCard(int seed, int order = SwingForContact)
    {
        Open(seed, speed: SecondSpeed);
        Speed.StopDelay();
        do
        {
            if (Speed.IsStop) NextAtBat();
            host.Until(() => Speed.IsStop, mostFrames: 5000);
            host.Seconds(3); // the scene for a team without orders is over
        }
        while ((seed % 2 == 0 || order == PinchHitter) && Scene.Object.Find($"tactic{order}") == null);  // changes of players begin in the fourth inning
    }

    protected void Press(string name)
    {
        host.Tap(name);
        host.Seconds(0.5f);
    }

    protected void Give(int group) => Press($"tactic{group}");
}
