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
        WebRequestHelper.Client = client;
        game.Dispose();
    }

    MyPageScene Home => game.Host.World.Scenes.Find<MyPageScene>()!;
    HeaderStarAnimations Header => Home.Object.InChildren<HeaderStarAnimations>()!;
    string Gems => Home.Object.InChildren<StarHeader>()!.Object.Find("amount")!.Get<Text>()!.Value;

    void Fly(string type, int id) => Header.AnyGet(type, id, Home.Canvas.Object, new(640, 200), () => arrived++);

    static void Have(int pieces, int gems) => Player.User.Set(new() { user = With(pieces, gems) });

    static User With(int pieces, int gems)
    {
        var user = GameJson.Read<User>(GameJson.Write(Player.User.User!))!;
        (user.starPiece, user.freeStar) = (pieces, gems);
        return user;
    }

    [Fact]
    public void A_gem_flies_to_its_counter_or_is_there_at_once_with_a_tap()
    {
        Fly("PointResource::Star", 1);
        game.Host.Seconds(1);
        Assert.Equal(0, arrived);
        game.Until(() => arrived == 1);

        Fly("PointResource::Star", 1);
        game.Host.Seconds(0.5f);
        game.Tap("touch");
        game.Host.Seconds(2);
        Assert.Equal(2, arrived);

        Fly("PointResource::ClubBudget", 3);
        Assert.Equal(3, arrived);
        Have(9, 210);
        Fly("PointResource::StarPiece", 2);
        game.Until(() => arrived == 4);
    }

    [Fact]
    public void Enough_pieces_become_gems_when_they_have_arrived()
    {
        var server = new FakeServer(_ => FakeServer.Json(GameJson.Write(new PlayerUser { user = With(3, 212) })));
        Have(23, 210);
        game.Step();
        var counter = Home.Object.InChildren<StarHeader>()!;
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
        Have(23, 210);      // the server knows of none
        Header.StarPieceConvert(Home.Canvas.Object, () => arrived++);
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.Equal((1, 23), (arrived, Player.User.User!.starPiece));
    }
}
