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
        game.Send(new UserTask(), new CharactersTask());
        Assert.Equal(first, $"{Player.User.Data!.user!.id}");
        Assert.Single(Player.Character.Characters, girl => SharedConstants.I.tutorial.distributionCharacterIds.Contains(girl.characterId));
        Assert.True(TutorialData.GetTutorialFinished());
    }
}
