/*
 * Follows gems and star pieces on their way to the counter in the home header, while a whole game
 * runs around them. Each test puts a balance into Player.User, starts an animation of
 * HeaderStarAnimations and counts in arrived how often the callback has run. One exchange is
 * answered by a fake server, another is refused.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Home;

public sealed class HeaderStarTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();
    readonly HttpClient client = WebRequestHelper.Client;
    int arrived;

    public void Dispose()
    {
        // The client is static and would outlast this test, so the one captured after
        // TestGame.Ready is put back.
        WebRequestHelper.Client = client;
        game.Dispose();
    }

    MyPageScene Home => game.Host.World.Scenes.Find<MyPageScene>()!;
    HeaderStarAnimations Header => Home.Object.InChildren<HeaderStarAnimations>()!;
    string Gems => Home.Object.InChildren<StarHeader>()!.Object.Find("amount")!.Get<Text>()!.Value;

    static void Have(int pieces, int gems) => Player.User.Set(new() { user = With(pieces, gems) });

    static User With(int pieces, int gems)
    {
        // Writing to JSON and reading it back gives a separate user, so the balance in Player.User
        // stays as it was until this one is set.
        var user = GameJson.Read<User>(GameJson.Write(Player.User.User!))!;
        (user.starPiece, user.freeStar) = (pieces, gems);
        return user;
    }

    [Fact]
    public void Gems_fly_to_their_counter_while_the_player_goes_on()
    {
        Header.StarGet(Home.Canvas.Object, () => arrived++);
        Have(9, 210);
        Header.StarDustGet(Home.Canvas.Object, () => arrived++);
        game.Host.Seconds(0.5f);
        Assert.Equal(0, arrived);
        game.Tap("menuTab");
        game.Until(() => game.Shows<GlobalMenuDialog>());
    }

    [Fact]
    public void Enough_pieces_become_gems_when_they_have_arrived()
    {
        game.Pass(FakeServer.Date - game.Host.World.Clock.GetUtcNow());
        game.Until(() => game.Shows<LoginBonusScene>());
        game.TakeBonus();
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(2);
        var server = new FakeServer(_ => FakeServer.Json(GameJson.Write(new PlayerUser { user = With(3, 212) })));
        Have(23, 210);
        game.Step();
        var counter = Home.Object.InChildren<StarHeader>()!;
        // While this is true the counter keeps its old text: freeStar is already 212, but 210 is
        // shown. The callback clears it, and one more step brings the new number.
        counter.IsGetAfterAnimation = true;
        Header.StarPieceConvert(Home.Canvas.Object, () =>
        {
            counter.IsGetAfterAnimation = false;
            arrived++;
        });
        game.Until(() => Player.User.User!.freeStar == 212);
        game.Host.Seconds(1);
        Assert.Equal(("210", 0), (Gems, arrived));
        game.Until(() => arrived == 1);
        game.Step();
        Assert.Equal("212", Gems);
        Assert.Contains(server.Paths, path => path.EndsWith("/user/star_piece"));
    }

    [Fact]
    public void A_refused_exchange_says_so_and_goes_on()
    {
        Have(23, 210);      // the server has none
        Header.StarPieceConvert(Home.Canvas.Object, () => arrived++);
        game.Until(() => game.Shows<OkCancelDialog>());
        // The callback runs once even after a refusal, and the 23 pieces stay.
        Assert.Equal((1, 23), (arrived, Player.User.User!.starPiece));
    }
}
