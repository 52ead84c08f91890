/*
 * Checks which girls and clips the play list for a birthday contains, using a small librarian made
 * by hand and no game. Make passes the settings of the day and three girls, of whom 1 and 3 have
 * constancy.
 */
using Quorvin.Scene.MyPage.EasterEgg;

namespace Quorvin.Home;

public class BirthdayJackPlayListTests
{
    /// <summary>
    /// Three of the four clips are marked for random use; cake is not and must not turn up, which
    /// the counts below rely on.
    /// </summary>
    readonly BirthdayJackLibrarian librarian = new()
    {
        commonAssets = [new() { name = "run", useForRandom = true }, new() { name = "cake" }, new() { name = "jump", useForRandom = true },
            new() { name = "eat", useForRandom = true }],
        profileSettings = [new() { profileId = 1 }, new() { profileId = 2 }, new() { profileId = 3 }],
    };

    List<AnimationQueueElement> Make(params BirthdaySetting[] days) =>
        [.. new BirthdayJackPlayList(librarian, new(1)).Make(days, [new() { id = 1, constancy = true }, new() { id = 2 }, new() { id = 3, constancy = true }])];

    [Fact]
    public void The_listed_girls_take_turns_until_each_has_played_every_clip()
    {
        var list = Make(new BirthdaySetting { appearMultipleCharacters = true, appearProfileIds = [1, 2, 99] });
        // Profile 99 has no settings and drops out, which leaves two girls with three clips each.
        Assert.Equal(6, list.Count);
        // Within a turn either girl may be first, so each pair is sorted before it is compared.
        Assert.All(list.Chunk(2), turn => Assert.Equal([1, 2], turn.Select(element => element.Profile.profileId).Order()));
        Assert.Equal(6, list.DistinctBy(element => (element.Profile.profileId, element.Clip.name)).Count());
    }

    [Fact]
    public void The_rest_of_the_club_comes_when_everybody_may()
    {
        // Girl 2 lacks constancy and stays away, so the six entries are three each for 1 and 3.
        Assert.Equal([1, 1, 1, 3, 3, 3], Make(new BirthdaySetting { appearAll = true }).Select(element => element.Profile.profileId).Order());
        Assert.Empty(Make(new BirthdaySetting { profileId = 99 }));
    }
}
