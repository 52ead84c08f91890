/*
 * Checks how Calls picks lines from the table for girls of three temperaments: none returns before
 * the others are used up, and none goes to a girl it doesn't suit.
 */
using Quorvin.Match.Game.Ui;
using Occasion = Quorvin.Model.Master.MatchLiveEmotion.Occasion;

namespace Quorvin.Match;

public sealed class CallsTests
{
    const int Eager = 2, Loud = 6, Silent = 5;

    readonly TestHost host = new();

    /// Preferences outlast the match, and so do the lines that were used.
    [Fact]
    public void Words_come_back_only_after_all_others_that_suit_her()
    {
        const string Own = "own";
        // The one added is the girl's own line, which must come first.
        int all = Master.MatchLiveEmotion.Count(line => line.groupId == (int)Occasion.AtBat && line.Suits(Eager)) + 1;
        string?[] heard = [.. Enumerable.Range(0, 2 * all).Select(_ => Calls.Next((int)Occasion.AtBat, Eager, Own))];
        Assert.Equal(Own, heard[0]);
        Assert.Equal(all, heard.Take(all).Distinct().Count());
        // The second round has to repeat the order of the first, not just its lines.
        Assert.Equal(heard.Take(all), heard.Skip(all));
    }

    [Fact]
    public void Everybody_has_words_for_every_score_and_occasion_and_none_of_another_temper()
    {
        foreach (var group in Master.MatchLiveEmotion.GroupBy(line => line.groupId))
            foreach (int girl in new[] { Eager, Loud, Silent })
                Assert.Contains(Calls.Next(group.Key, girl), group.Where(line => line.Suits(girl)).Select(line => line.message));
        // Lines with speakers never suit both Eager and Loud. Those without speakers never suit
        // Silent.
        Assert.DoesNotContain(Master.MatchLiveEmotion, line => line.speakers != "" && line.Suits(Eager) && line.Suits(Loud));
        Assert.DoesNotContain(Master.MatchLiveEmotion, line => line.speakers == "" && line.Suits(Silent));
    }
}
