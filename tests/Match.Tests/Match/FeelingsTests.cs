using Quorvin.Model;

namespace Quorvin.Match;

public sealed class FeelingsTests
{
    [Theory]
    [InlineData("bat-flip", "leap", "challenge", "stroll", "sprint")]
    [InlineData("fist-pump", "leap", "show-ball", "cap")]
    [InlineData("slump", "stroll")]
    public void Every_girl_has_a_way_of_her_own_and_another_one_if_that_has_just_been_seen(params string[] poses)
    {
        School.Open();
        HashSet<string> seen = [];
        foreach (var girl in Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial()).Select(card => card.CreateCharacter(1)))
        {
            string own = Feelings.PoseOf(girl, poses, seen: null);
            seen.Add(own);
            Assert.NotEqual(own, Feelings.PoseOf(girl, poses, own));
        }
        Assert.Equal(poses.Length, seen.Count);
    }
}
