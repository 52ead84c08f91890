/*
 * Checks that the schools in each of chapters 1 to 7 share three to five different home grounds,
 * and that every ground found has a picture for five skies.
 */
using Quorvin.LocalServer;
using Quorvin.Scene;

namespace Quorvin.Match;

public sealed class HomeGroundTests
{
    /// On the way through a chapter, the surroundings change, and they never look like another school's.
    [Fact]
    public void Schools_play_at_home_under_every_sky()
    {
        var content = new GameContent(GameServer.FindAssets(), "ja");
        // Division by 100 drops the last two digits, so an id of 305 would belong to chapter 3.
        var grounds = content.Table<LocalServer.School>().GroupBy(school => school.id / 100, school => HomeGround.Of(school.Uniform)).ToArray();
        Assert.All(grounds.Where(chapter => chapter.Key is >= 1 and <= 7), chapter => Assert.InRange(chapter.Distinct().Count(), 3, 5));
        foreach (string ground in grounds.SelectMany(ground => ground).Distinct())
            foreach (string sky in (string[])["", ".afternoon", ".evening", ".cloudy", ".rain"])
                Assert.True(Picture.Find($"ui/backgrounds/{ground}{sky}") != null, ground + sky);
    }
}
