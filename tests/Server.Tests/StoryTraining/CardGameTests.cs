/*
 * Plays whole runs of the card game and compares what a player would see, mostly through the
 * helpers of CardTable: Start makes the data of a run, Open turns it into a game, GoOn takes a
 * step and Look describes the state. A run is fixed by its start, its seed and the record of its
 * steps, and several tests rest on that. Others follow the suggested hands through the first story
 * and its special practice. Each test that plays holds the consulted rules until it ends.
 */
using Quorvin.LocalServer;
using Quorvin.SuccessCardGame;
using static Quorvin.StoryTraining.CardTable;

namespace Quorvin.StoryTraining;

/// Complete runs of the card game in story training.
public sealed class CardGameTests
{
    [Theory]
    [InlineData(Exams, 1)]
    [InlineData(LongCamp, 2)]
    [InlineData(Festival, 3)]
    public void A_run_that_is_broken_off_after_any_step_goes_on_as_if_nothing_had_been(int story, int seed)
    {
        using var rules = Content.Rules.Consult();
        // The start is kept as text, so each reopening reads it anew and can't see changes that
        // the running game made to its objects.
        string start = GameJson.Write(Start(story, seed));
        var (game, player) = (Open(start), new Random(seed));
        while (!IsOver(game))
        {
            GoOn(game, player);
            var before = (Look(game), Results(game));
            // After each step the game is thrown away and rebuilt from start and record. The
            // random player lives on, so the run doesn't repeat its choices.
            game = Open(start, RecordOf(game));
            Assert.Equal(before, (Look(game), Results(game)));
        }

        // The results of the story's sections are compared as well as the look of the game.
        static string Results(CardGame game) =>
            string.Join(' ', Master.SuccessSection.GetByStoryId(game.Logic.StoryId).Select(section => game.ResultOf(section.id)));
    }

    /// Closing the game doesn't bring other cards.
    [Fact]
    public void The_same_run_always_deals_the_same_cards()
    {
        using var rules = Content.Rules.Consult();
        Assert.Equal(Hands(seed: 5), Hands(seed: 5));
        Assert.NotEqual(Hands(seed: 5), Hands(seed: 6));

        static List<string> Hands(int seed)
        {
            var (game, hands) = (Open(Start(Exams, seed)), new List<string>());
            // The player's choices have a fixed seed of their own, so a difference between two
            // runs can only come from the seed of the start. The state is noted before each step,
            // and so the final one is left out.
            for (var player = new Random(0); !IsOver(game); GoOn(game, player)) hands.Add(Look(game));
            return hands;
        }
    }

    /// Saved runs are continued even by later versions of the game. So the result of the same hands may only change for runs that
    /// begin with a new version of the scripts.
    [Fact]
    public void A_kept_run_still_ends_as_it_did()
    {
        using var rules = Content.Rules.Consult();
        string folder = Path.Combine(AppContext.BaseDirectory, "StoryTraining"), file = Path.Combine(folder, $"kept-run-{Dealer.Version}.json");
        // Every kept run is replayed with the script version it was recorded with, not with the
        // current one.
        foreach (var former in Directory.GetFiles(folder, "kept-run-*.json").Select(path => GameJson.Read<KeptRun>(File.ReadAllText(path))!))
        {
            // The failure is caught first, so that the message can name the version that broke.
            var change = Record.Exception(() => Assert.Equal(former.end, Look(Open(former.start, former.record, former.version))));
            Assert.True(change == null, $"The hands of a run of version {former.version} lead elsewhere now: see unity_helper.lua. {change?.Message}");
        }
        // A run for the current version exists and was checked in the loop above.
        if (File.Exists(file)) return;
        var kept = new KeptRun { version = Dealer.Version, start = GameJson.Write(Start(Exams)) };
        var game = Open(kept.start);
        for (var player = new Random(0); !IsOver(game);) GoOn(game, player);
        (kept.record, kept.end) = (RecordOf(game), Look(game));
        File.WriteAllText(file, GameJson.Write(kept));
        // The new run is written and the test fails on purpose, because the file lies in the build
        // output and has to be copied to the sources by hand.
        Assert.Fail($"The scripts have a new version: copy {file} beside this test");
    }

    /// <summary>
    /// What is needed to replay a run, and the look it must end with.
    /// </summary>
    sealed class KeptRun
    {
        public string version = "", start = "", end = "";
        public SuccessCardGameData record = new();
    }

    [Fact]
    public void Game_and_server_play_by_the_same_scripts()
    {
        // The host is created only for what its constructor sets up; the object itself isn't used.
        _ = new TestHost();
        // The file names come without extension. "match.random" is added by hand, and its dot
        // becomes a slash in the game's path.
        string[] names = [.. Directory.GetFiles(Path.Combine(GameServer.FindAssets(), "ja/data/scripts/story-training"))
            .Select(file => Path.GetFileNameWithoutExtension(file)), "match.random"];
        // Without this check a wrong folder with no scripts in it would leave almost nothing to
        // compare, and the test would pass.
        Assert.Contains("game_logic", names);
        Assert.All(names,
            name => Assert.Equal(Content.TrainingScript(name), ResourceManager.I.LoadObject<byte[]>($"Scripts/SuccessScripts/{name.Replace('.', '/')}")));
    }

    [Fact]
    public void The_first_story_teaches_one_thing_a_day()
    {
        using var rules = Content.Rules.Consult();
        var game = Open(Start(FirstStory));
        var hands = new List<int>();
        for (int day = 1; day <= 7; day++)
        {
            var hand = game.Logic.GetHand();
            var recommended = game.GetRecommendHandCombination();
            // Two partners arrive on day 3 and stay; before that there are none.
            Assert.Equal((day, day > 2 ? 2 : 0), (game.Logic.Turn, game.Logic.PracticePartners.Count));
            // Homework is in the hand on day 4 only, and an action card on day 6 only.
            Assert.Equal((day == 4, day == 6), (hand.Exists(card => card!.BombCard), hand.Exists(card => card!.ActionCard)));
            // On those two days the suggestion must start with the new card, on the others with a
            // practice card.
            Assert.Equal(day is 4 or 6, !hand[recommended[0]]!.TrainingCard);
            hands.Add(recommended.Count);
            game.UseHand(recommended);
            // The hand of day 7, and none before it, leads into the special practice.
            Assert.Equal(day == 7, game.Logic.IsSpecialPracticeMode);
        }
        // The first day suggests a single card, the second a hand of three.
        Assert.Equal([1, 3], hands[..2]);
    }

    /// Also with the girls of a new school, and whatever skill they save for.
    [Theory]
    [InlineData(99, 0, 0), InlineData(0, 99, 0), InlineData(0, 0, 99)]
    public void Whoever_plays_the_first_story_as_suggested_comes_to_a_special_practice(int power, int speed, int technique)
    {
        using var rules = Content.Rules.Consult();
        var game = Open(TrainingStart.Of(Content, FirstStory, Newcomers, supporter: null, teamGradeScore: 0, seed: 1));
        bool leads = false;
        // The second condition ends the loop if no hand ever leads to a practice; the last check
        // then fails.
        while (!leads && !game.Logic.IsSectionFinish)
        {
            var hand = game.GetRecommendHandCombination(new(power, speed, technique));
            // The forecast has to be asked before the hand is used, and must agree with what the
            // hand then does.
            leads = game.LeadsToPractice(hand);
            game.UseHand(hand);
            Assert.Equal(leads, game.Logic.IsSpecialPracticeMode);
        }
        Assert.True(leads);
    }

    [Fact]
    public void The_recommended_hand_keeps_a_card_for_homework_that_comes_next()
    {
        const int Sprint = 121, Swings = 110, Report = 422, ItsGroup = 2;
        using var rules = Content.Rules.Consult();
        var start = Start(Exams);
        // The deck is dealt in the order given below: three sprints and two swings form the hand,
        // and the report is the next card.
        start.rules!.stacked = true;
        start.normalDeckCards = [.. new[] { Sprint, Sprint, Sprint, Swings, Swings, Report, Swings, Swings, Swings }
            .Select(id => new Model.StoryStartResponse.NormalCard { id = id })];
        var game = Open(start);
        var (hand, recommended) = (game.Logic.GetHand(), game.GetRecommendHandCombination());
        // All three sprints could be played together, but two are suggested. The third stays for
        // the report.
        Assert.Equal([ItsGroup, ItsGroup], recommended.Select(slot => Assert.Single(hand[slot]!.CardGroups)));
    }

    [Fact]
    public void What_a_scene_brings_is_told_by_the_scene_and_not_by_the_hand_before()
    {
        using var rules = Content.Rules.Consult();
        var game = Open(Start(FirstStory));
        while (!game.GameScore.BondsEvidence.Exists()) game.UseHand(game.GetRecommendHandCombination());
        var told = game.Logic.ElapsedState;
        // The bonds have just been won, yet the state after the hand has none: they came from the
        // scene that followed it.
        Assert.Equal(default, told.EvidenceAfterUseHand);
        Assert.NotEqual(game.GameScore.CardScore, told.ScoreAfterUseHand);
    }

    /// Its goal is always reached, because the guide congratulates the player.
    [Fact]
    public void A_special_practice_takes_no_days_and_pays_when_it_is_passed()
    {
        using var rules = Content.Rules.Consult();
        var game = Open(Start(FirstStory));
        while (!game.Logic.IsSpecialPracticeMode) game.UseHand(game.GetRecommendHandCombination());
        // Taken before the practice, so that only its own gains are measured at the end.
        var (day, before) = (game.Logic.Turn, game.GameScore);
        Assert.True(game.Logic.ElapsedState.SpecialPracticeStarted);
        Assert.Null(game.Logic.ElapsedState.SpecialPractice);
        var partner = game.Logic.SuccessSpecialPracticePartner!;
        Assert.Equal((1, 1, 2), (partner.CardGroup, partner.Level, partner.SpecialTurnCount));

        while (game.Logic.IsSpecialPracticeMode)
        {
            Assert.All(game.Logic.GetHand(), card => Assert.True(card!.SpecialPracticeCard));
            game.UseHand(game.GetRecommendHandCombination());
            // The partner is compared with the one noted at the start, since the last hand ends
            // the practice and is checked here too.
            Assert.Equal(partner.Model.id, game.Logic.ElapsedState.SpecialPractice!.Model.id);
        }
        var told = game.Logic.ElapsedState;
        // Passing raises the partner from level 1 to 2.
        Assert.Equal((true, 2), (told.SpecialPracticeFinished, told.SpecialPractice!.Level));
        Assert.Equal(day, game.Logic.Turn);
        // Power and bonds are compared as differences, but the bronze box as a total.
        Assert.Equal((50, 1, 1), (game.GameScore.CardScore.Power - before.CardScore.Power, game.GameScore.BondsEvidence.Power - before.BondsEvidence.Power,
            game.GameScore.TreasureBox.Bronze));
    }

    /// The tables may have changed since.
    [Fact]
    public void A_special_practice_keeps_the_goals_with_which_its_run_began()
    {
        using var rules = Content.Rules.Consult();
        var start = Start(FirstStory);
        // The goals are changed in the start only. Finding 999 shows that the game reads them from
        // there and not from the tables.
        foreach (var level in start.rules!.partnerLevels) level.targetPointPower = 999;
        var game = Open(start);
        while (!game.Logic.IsSpecialPracticeMode) game.UseHand(game.GetRecommendHandCombination());
        Assert.Equal(999, game.Logic.SuccessSpecialPracticePartner!.RequirePowerPoint);
    }

    [Theory]
    [InlineData(Exams), InlineData(LongCamp)]
    public void Whoever_minds_its_goals_passes_most_special_practices_but_not_all(int story)
    {
        using var rules = Content.Rules.Consult();
        // Following the suggestions may miss 5 to 30 percent of the practices, random play 40 to
        // 90 percent. A change to the scripts or to the suggestions can move these shares.
        Assert.InRange(Missed((game, _) => game.UseHand(game.GetRecommendHandCombination())), 0.05, 0.3);
        Assert.InRange(Missed(PlayAnything), 0.4, 0.9);

        // Gives the share of missed practices over twenty seeds. The strategy only plays the
        // practices; ordinary days go on with the same kind of player for both strategies.
        double Missed(Action<CardGame, Random> practice)
        {
            List<bool> missed = [];
            for (int seed = 0; seed < 20; seed++)
            {
                var (game, player) = (Open(Start(story, seed)), new Random(seed));
                while (!IsOver(game))
                {
                    // The level is noted before the hand, because the hand may end the practice.
                    if (game.Logic.SuccessSpecialPracticePartner?.Level is not { } level) GoOn(game, player);
                    else
                    {
                        practice(game, player);
                        // A finished practice whose partner is still on the old level was missed.
                        if (game.Logic.ElapsedState is { SpecialPracticeFinished: true } told) missed.Add(told.SpecialPractice!.Level == level);
                    }
                }
            }
            // Average throws on an empty list, so runs without any practice fail instead of
            // counting as zero.
            return missed.Average(miss => miss ? 1 : 0);
        }
    }
}
