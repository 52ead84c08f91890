/*
 * Plays runs on the card table and checks that CardGameReplay reaches the same end from the start
 * and the recorded commands alone, and that a section refuses moves beyond its days and its match.
 */
using Quorvin.SuccessCardGame;
using static Quorvin.StoryTraining.CardTable;

namespace Quorvin.StoryTraining;

public sealed class ReplayTests
{
    const int Runs = 200;

    /// The server is only told what the player did, and calculates the same points.
    [Fact]
    public void Game_and_server_agree_on_how_a_run_has_ended()
    {
        int[] stories = [FirstStory, Exams, LongCamp, Festival];
        Parallel.For(0, Runs, seed =>
        {
            using var rules = Content.Rules.Consult();
            var start = Start(stories[seed % stories.Length], seed);
            // The seed picks the story, the start and the player's moves, so a failing run can be
            // repeated.
            var (game, player) = (Open(start), new Random(seed));
            while (!IsOver(game)) PlayAnything(game, player);
            // The seed stands on both sides only so that a failure names it.
            Assert.Equal((seed, Look(game)),
                (seed, Look(new CardGameReplay(Content.TrainingScript).Play(start, Dealer.Version, RecordOf(game).CommandHistory!))));
        });
    }

    /// Additional hands or matches bring nothing.
    [Fact]
    public void A_section_has_so_many_days_and_one_match()
    {
        using var rules = Content.Rules.Consult();
        var game = Open(Start(Exams));
        // A match is refused until the section's days are used up.
        Assert.ThrowsAny<InvalidOperationException>(() => game.Match());
        while (!game.Logic.IsSectionFinish) GoOn(game, new(1));
        Assert.ThrowsAny<InvalidOperationException>(() => game.UseHand(game.GetRecommendHandCombination()));
        game.Match();
        Assert.ThrowsAny<InvalidOperationException>(() => game.Match());
    }
}
