/*
 * Checks what state a training story is in and what a session takes over from it. Story makes an
 * open one, and each test changes only the fields it is about before it reads the derived
 * properties. New stories come from comparing two calls of Set, so the order of those calls is
 * part of the test. The skip settings live in Preferences and give way to the mark of the first
 * play.
 */
using Quorvin.Success.Data;
using static Quorvin.Model.UserSuccessStory;

namespace Quorvin.Model;

/// What a player can do with the training stories.
public class TrainingStoryTests
{
    /// <summary>
    /// The end is 9,223,372,036, far enough ahead that only a test that sets endAt itself meets a
    /// closed story.
    /// </summary>
    static UserSuccessStory Story(int id = 21) => new() { storyId = id, endAt = long.MaxValue / 1000000000, unlocked = true };

    [Theory]
    [InlineData("new", true, false, false)]
    [InlineData("locked", false, false, false)]
    [InlineData("announced", false, false, false)]
    [InlineData("over", false, false, false)]
    [InlineData("played often enough", false, true, false)]
    [InlineData("finished at B", true, true, true)]
    [InlineData("finished at C", true, true, false)]
    [InlineData("hard", true, true, true)]
    public void A_story_is_open_as_far_as_it_was_played(string state, bool playable, bool canBeSkipped, bool playsItself)
    {
        School.Open();
        var story = Story();
        if (state == "locked") story.unlocked = false;
        if (state == "announced") story.preannounce = true;
        // Ends at this very moment, which already counts as over.
        if (state == "over") story.endAt = TimeUtil.ToUnixTime(TimeManager.Now);
        // Three of three runs are used up: no further play, but a skip is still possible.
        if (state == "played often enough") (story.maxCompleteCount, story.finishCount) = (3, 3);
        // Grade 5 is enough to let the story play itself and 4 is not; both can be skipped.
        if (state.StartsWith("finished")) (story.finishCount, story.completeCount, story.bestPointGrade) = (4, 1, state.EndsWith('B') ? 5 : 4);
        // Hard needs no finished run for either of the two.
        if (state == "hard") story.StoryDifficulty = Difficulty.Hard;
        Assert.Equal((playable, canBeSkipped, playsItself), (story.Playable, story.CanBeSkip, story.CanStartWithMasterMode));
    }

    [Fact]
    public void Only_stories_that_open_while_the_game_runs_are_new()
    {
        School.Open();
        var later = Story(22);
        later.unlocked = false;
        // The first call reports nothing, not even the open story 21. Story 22 becomes new in the
        // second call, because it was locked in the first.
        Player.SuccessStory.Set([Story(), later]);
        Assert.Empty(Player.SuccessStory.NewStoryIds);
        Player.SuccessStory.Set([Story(), Story(22)]);
        Assert.Equal([22], Player.SuccessStory.NewStoryIds);
        Player.SuccessStory.MarkNewStories();
        Assert.Empty(Player.SuccessStory.NewStoryIds);
    }

    [Fact]
    public void A_skip_repeats_a_run_and_gives_the_free_tickets_back_last()
    {
        School.Open();
        var story = Story();
        story.StoryDifficulty = Difficulty.Normal;     // two tickets
        story.logs = [new() { number = 3, pointPower = 1, pointTechnique = 2, pointSpeed = 3, bondsEvidenceSpeed = 4 }];
        // One of the two tickets is a daily one, so giving both back makes one of each kind.
        var session = StorySession.CreateSkipSession(story, 1, null, dailyTicketAmount: 1);
        session.TicketReturnedNum = 2;
        Assert.Equal((1, 1), (session.NormalTicketReturnedNum, session.DailyTicketReturnedNum));
        // The score takes power, speed, technique, so the log's 1, 3 and 2 stand in another order
        // than they were written above.
        Assert.Equal((new(1, 3, 2), 4), (session.FinalScore.CardScore, session.FinalScore.BondsEvidence.Speed));
        Assert.Equal((true, StorySessionStep.SkillSelection), (session.SkipSession, session.CurrentStep));
    }

    [Fact]
    public void On_the_first_play_nothing_is_skipped()
    {
        School.Open();
        // All three are switched on first, so that only the first play can be the reason when they
        // read as off.
        foreach (string setting in new[] { StorySession.EventSkipSetting, StorySession.AnimationSkipSetting, StorySession.MasterModeSetting })
            Preferences.SetInt(setting, 1);
        Assert.True(StorySession.EventSkip && StorySession.AnimationSkip && StorySession.MasterModePref);
        Preferences.SetInt(StorySession.FirstPlayKey, 1);
        Assert.False(StorySession.EventSkip || StorySession.AnimationSkip || StorySession.MasterModePref);
    }
}
