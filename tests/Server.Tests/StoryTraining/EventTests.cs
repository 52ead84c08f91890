/*
 * Checks that the event oracle hands out each drama once and that the dramas of one oracle share
 * their log. Each test opens the school first, then asks an oracle of its own for dramas by month
 * and turn or by section.
 */
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.SuccessCardGame;

namespace Quorvin.StoryTraining;

public sealed class EventTests
{
    const int First = 300211, Second = 300212, Third = 300213;

    [Fact]
    public void Each_drama_of_a_day_comes_once()
    {
        School.Open();
        var oracle = new SuccessEventOracle();
        oracle.SetEpisodeEncounter(
        [
            new() { monthId = 4, turn = 2, episodeId = First }, new() { monthId = 4, turn = 2, episodeId = 1 },     // this story doesn't exist
            new() { monthId = 4, turn = 3, episodeId = Third }, new() { monthId = 4, turn = 2, episodeId = Second },
        ]);
        // Turn 2 is asked three times: it gives First, then Second, as episode 1 is passed over,
        // and then nothing.
        Assert.Equal([First, Second, null, Third, null], new[] { 2, 2, 2, 3, 3 }.Select(turn => oracle.GetEvent(4, turn)?.EpisodeId));
        Assert.Null(oracle.GetEvent(5, 2));

        var section = new SuccessSection { id = 9, prologueEpisodeId = First, epilogueEpisodeId = Second };
        Assert.Equal([First, null, Second], new[] { oracle.GetProlog(section), oracle.GetProlog(section), oracle.GetEpilog(section) }
            .Select(drama => drama?.EpisodeId));
        // The section names no episode for a match, so there is none to give.
        Assert.Null(oracle.GetMatchEvent(section, win: false));
    }

    [Fact]
    public void All_dramas_of_a_run_share_what_was_said_and_tell_what_they_bring()
    {
        School.Open();
        var oracle = new SuccessEventOracle();
        var (first, second) = (Drama(First), Drama(Second));
        Assert.Same(first.Log, second.Log);
        Assert.Same(first.FastForward, second.FastForward);
        Assert.Equal(SuccessScore.Of(First).CardScore, first.Reward!.RewardPoints);
        Assert.True(first.Reward.RewardPoints.Exists() && first.Reward.BondsEvidenceAmount.Exists());

        // Any episode can be had as the epilogue of a new section.
        Dirarorev.Data.DirarorevParameter Drama(int episode) => oracle.GetEpilog(new() { epilogueEpisodeId = episode })!.DirarorevParameter;
    }
}
