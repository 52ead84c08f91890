/*
 * Checks which pose Feelings picks for a girl out of those on offer, and whether she hops for joy.
 * Each test opens School before it reads a girl from the master data, then asks Feelings directly
 * without playing a match. What varies is the list of poses already seen, or the number of earlier
 * times.
 */
using Quorvin.Model;

namespace Quorvin.Match;

public sealed class FeelingsTests
{
    [Theory]
    [InlineData("arms-wide", "bat-flip", "challenge", "stroll", "muscle")]
    [InlineData("sprint", "to-heart", "brim", "giggle")]
    [InlineData("fist-up", "leap", "peace")]
    [InlineData("both-fists", "to-bench", "fist-up", "leap", "high-five", "relief")]
    [InlineData("fist-pump", "show-ball", "tear", "to-sky", "roar", "into-glove", "low-fist", "glove-wave")]
    [InlineData("slump", "stroll")]
    public void Every_girl_has_a_way_of_her_own_and_another_one_if_that_has_just_been_seen(params string[] poses)
    {
        School.Open();
        HashSet<string> seen = [];
        foreach (var girl in Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial()).Select(card => card.CreateCharacter(1)))
        {
            string own = Feelings.PoseOf(girl, poses, []);
            seen.Add(own);
            Assert.NotEqual(own, Feelings.PoseOf(girl, poses, [own]));
        }
        // The girls' first choices together must cover the whole row, so a pose that none of them
        // prefers fails the test.
        Assert.Equal(poses.Length, seen.Count);
    }

    [Fact]
    public void An_ace_is_glad_of_strikeouts_in_three_ways()
    {
        School.Open();
        foreach (int ace in (int[])[1010021, 1150023])
        {
            var girl = Manager.Master.Character.Get(ace)!.CreateCharacter(1);
            var ways = Enumerable.Range(0, 3)
                .Select(times => Feelings.PoseOf(girl, ["to-sky", "roar", "into-glove", "fingertips", "fist-pump", "show-ball", "tear"], [], times));
            Assert.Equal(3, ways.Distinct().Count());
        }
    }

    [Fact]
    public void Who_is_in_scene_after_scene_does_something_else_in_each()
    {
        School.Open();
        string[] poses = ["into-glove", "roar", "brim", "tear", "cap"];
        List<string> seen = [];
        // The list passed in grows with each call. Five calls for five poses match, in whatever
        // order, only if none comes twice.
        foreach (string _ in poses) seen.Add(Feelings.PoseOf(Manager.Master.Character.Get(1010021)!.CreateCharacter(1), poses, seen));
        Assert.Equivalent(poses, seen);
    }

    [Fact]
    public void A_lone_wolf_makes_no_victory_sign_even_if_all_else_has_been_seen()
    {
        School.Open();
        var girl = Manager.Master.Character.Get(1350012)!.CreateCharacter(1);
        // With the other two seen, "peace" is the only fresh pose left, so she has to repeat one
        // instead.
        Assert.NotEqual("peace", Feelings.PoseOf(girl, ["fist-up", "leap", "peace"], ["leap", "fist-up"]));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(30, false)] // a stern girl
    public void Only_the_lively_hop_for_joy(int girl, bool hops)
    {
        School.Open();
        Assert.Equal(hops, Feelings.JoysOf(girl).Any(Feelings.Hops));
    }
}
