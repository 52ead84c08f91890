using System.Text;
using Quorvin.Scene;

namespace Quorvin.Title;

public class FirstStartTests
{
    public static TheoryData<string> Stations => [.. Newcomer.Stations.Select(station => station.Name)];

    [Theory]
    [MemberData(nameof(Stations))]
    public void Whoever_is_thrown_out_on_the_way_comes_home_with_one_school(string killedAt)
    {
        using var game = TestGame.New();
        new Newcomer(game).GoTo(Newcomer.Stations.Single(station => station.Name == killedAt));
        string first = AuthUtil.GetUserId();
        game.Restart();
        new Newcomer(game).GoTo(typeof(MyPageScene));
        game.Send(new UserTask(), new CharactersTask(), new MypageTask());
        Assert.Equal(first, $"{Player.User.Data!.user!.id}");
        var chosen = Assert.Single(Player.Character.Characters, girl => SharedConstants.I.tutorial.distributionCharacterIds.Contains(girl.characterId));
        Assert.Equal(chosen.id, Player.Mypage.Data!.mypage!.playerHomeCharacterId);
        Assert.True(TutorialData.GetTutorialFinished());
    }

    [Theory]
    [InlineData(70)]
    [InlineData(90)]
    public void Every_step_of_the_road_leads_on(int step)
    {
        using var game = TestGame.New();
        new Newcomer(game).GoTo(typeof(DirarorevMainScene));
        game.Send(new UpdateTutorialTask(new(step, false)));
        game.Restart();
        new Newcomer(game).GoTo(typeof(MyPageScene));
        Assert.True(TutorialData.GetTutorialFinished());
    }

    [Fact]
    public void The_full_road_leads_home_too()
    {
        using var game = TestGame.New();
        TakeFullRoad(game.Server.Server.Content.Raw("constants"));
        new Newcomer(game).GoTo(typeof(MyPageScene));
        Assert.True(SharedConstants.I.tutorial.fullRoad);
        Assert.True(TutorialData.GetTutorialFinished());
    }

    [Fact]
    public void Who_declines_the_school_of_before_begins_anew()
    {
        using var game = TestGame.Ready();
        string before = AuthUtil.GetUserId();
        foreach (string file in Directory.GetFiles(DataFolder.Root, "preferences*")) File.Delete(file);
        game.Restart();
        var newcomer = new Newcomer(game);
        newcomer.GoTo(typeof(AccountRestrationDialog));
        game.Tap("cancelButton");
        newcomer.GoTo(typeof(MyPageScene));
        Assert.NotEqual(before, AuthUtil.GetUserId());
    }

    static void TakeFullRoad(byte[] constants)
    {
        string text = Encoding.UTF8.GetString(constants);
        Encoding.UTF8.GetBytes(text.Replace("\"fullRoad\":false", "\"fullRoad\":true ")).CopyTo(constants, 0);
    }

    sealed class GarbledOnce(string path) : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
    {
        bool done;

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            var answer = await base.SendAsync(request, end);
            if (done || request.RequestUri!.AbsolutePath != path) return answer;
            done = true;
            answer.Content = new StringContent("<html>");
            return answer;
        }
    }

    [Fact]
    public void A_key_that_got_lost_on_the_way_is_fetched_again()
    {
        using var game = TestGame.New();
        WebRequestHelper.Client = new(new GarbledOnce("/auth/registers"));
        new Newcomer(game).GoTo(typeof(TermsOfServiceDialog));
        Assert.True(AuthUtil.IsRegistered());
    }
}
