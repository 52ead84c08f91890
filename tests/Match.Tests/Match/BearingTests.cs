/*
 * Compares the poses of every pair of characters, before and at the moment of being ready, so that
 * two captains facing each other never look alike.
 */
using Quorvin.Characters;
using Quorvin.Model;

namespace Quorvin.Match;

public sealed class BearingTests
{
    [Fact]
    public void Captains_stand_in_other_ways_than_their_rivals_and_than_a_moment_before()
    {
        School.Open();
        // One card per profile is enough, and materials are no characters to pose.
        var girls = Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial()).DistinctBy(card => card.characterProfileId)
            .Select(card => card.CreateCharacter(1)).ToArray();
        foreach (var girl in girls)
        {
            // The inner loop includes the girl herself, so even a captain who meets her own double
            // has to stand differently.
            foreach (var rival in girls)
            {
                string waiting = Pose(girl, rival, isOwn: true, ready: false), begins = Pose(girl, rival, isOwn: true, ready: true);
                Assert.NotEqual(waiting, begins);
                Assert.NotEqual(waiting, Pose(rival, girl, isOwn: false, ready: false));
                Assert.NotEqual(begins, Pose(rival, girl, isOwn: false, ready: true));
            }
        }
        Assert.True(girls.Select(girl => Pose(girl, null, isOwn: false, ready: false)).Distinct().Count() > 4);
    }

    static string Pose(ICharacter girl, ICharacter? other, bool isOwn, bool ready) =>
        Bearing.Of(new("", View.CloseUp), girl, other, isOwn, ready).Pose!;
}
