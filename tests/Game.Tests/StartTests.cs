/*
 * Starts the whole game with `TestGame` and checks what a registration, a ready school and stamina
 * look like across a restart or a pause. Tasks are sent to the server, and `UserTask` brings the
 * user into `Player.User`, so it precedes the checks of changed values.
 */
using Quorvin.Scene;

namespace Quorvin;

public class StartTests
{
    [Fact]
    public void A_registration_outlives_the_program()
    {
        using var game = TestGame.New();
        game.Until(game.Shows<TitleScene>);
        Assert.False(AuthUtil.IsRegistered());
        game.Send(new RegisterTask());
        game.Send(new UserTask());
        var user = Player.User.Data!.user!;
        game.Restart();
        Assert.True(AuthUtil.IsRegistered());
        game.Send(new UserTask());
        Assert.Equal(user.id, Player.User.Data!.user!.id);
    }

    [Fact]
    public void A_ready_school_starts_at_home()
    {
        using var game = TestGame.Ready();
        Assert.True(game.Shows<MyPageScene>());
        Assert.Equal(60, Player.User.Data!.user!.act);
    }

    [Fact]
    public void Stamina_comes_back_while_the_player_is_away()
    {
        using var game = TestGame.Ready();
        game.Send(new StairPlayballTask(1001101101, 1001101));
        game.Send(new UserTask());
        Assert.Equal(54, Player.User.Data!.user!.act);
        game.Pass(TimeSpan.FromMinutes(7));
        game.Send(new UserTask());
        // The match took 6 of 60 points; seven minutes give back 2, so 54 becomes 56.
        Assert.Equal(56, Player.User.Data!.user!.act);
    }
}
