using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// The orders that the player gives, and what becomes of them.
public sealed class OrderTests : MatchOnScreen
{
    protected override int[] Playbook =>
    [
        21101, 21201, 21301, 21401, 21501, 21601, 22101, 22201, 23101, 23201, 23301, 23501, 23601, 24101, 24201, 24301, 24401, 25101, 25201, 25301, 25401, 26101,
    ];

    [Fact]
    public void Probe()
    {
        Open(seed: 1, speed: 1 << 13 | 1 << 15);
        Speed.StopDelay();
        PlayOn(() => Speed.IsStop);
        for (int i = 0; i < 8; i++) { Console.WriteLine($"{Speed.IsStop} {host.World.Time} {host.World.Scenes.Find<Game.Sequence.Sequence>()!.CutInParent.Children.Count}"); host.Seconds(0.5f);}
        host.Tap("tactic2530");
        host.Seconds(0.5f);
        host.Tap("submit");
        host.Seconds(0.5f);
        host.Tap("coming1");
        host.Seconds(0.5f);
        for (var at = host.Find("skill"); at != null; at = at.Parent) Console.WriteLine($"{at.Name} {at.Rect.Position} {at.Rect.Size} {at.Rect.ScreenPosition}");
    }
}
