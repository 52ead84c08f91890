using Quorvin.Dialog;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene;

/// The team's rank: what it brings, at home and beside the line-up.
public sealed class TeamRankTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Look()
    {
        game.Host.SavePicture("/work/tmp/teamrank/home.png");
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(0.1f);
        game.Host.SavePicture("/work/tmp/teamrank/order.png");
        game.Until(() => game.Shows<TeamEvaluationMissionDialog>());
        for (int i = 0; i < 24; i++)
        {
            game.Host.Seconds(0.5f);
            game.Host.SavePicture($"/work/tmp/teamrank/rank-{i:D2}.png");
        }
    }
}
