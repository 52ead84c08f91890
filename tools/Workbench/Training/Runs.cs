/*
 * Plays the card game of story training in bulk and prints averages for each kind of player, to
 * compare strategies and check that games can be repeated. Print goes through the stories,
 * PrintPlayers picks players and teams, and Play runs one game per seed in parallel. Each finished
 * game is saved and played again by Repeat, and a different ending makes the exit code 1. The
 * parallel games share the content, a bag of idle script pairs, and the totals of the repeats.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Success;
using Quorvin.SuccessCardGame;

namespace Quorvin.Workbench.Training;

/// Simulates the story training many times with all kinds of players, and prints their results.
sealed class Runs(int count)
{
    // How many cards of each rarity a regular player has in her nine on the second day, and on the tenth.
    static readonly int[] SecondDay = [0, 1, 5, 3, 0], TenthDay = [0, 0, 2, 6, 1];

    readonly GameContent content = new(GameServer.FindAssets(), "en");
    /// <summary>
    /// A game takes a pair out of the bag and puts it back at the end, so no two games use the same
    /// scripts at once. The bag is also the lock for the totals below.
    /// </summary>
    readonly ConcurrentBag<(CardScripts Player, CardScripts Umpire)> idle = [];
    int repeated, otherwise;
    double milliseconds;

    /// <param name="story">0 for all stories.</param>
    public static int Print(int count, int story)
    {
        var runs = new Runs(count);
        foreach (int id in runs.content.Table<Model.Master.SuccessStory>().Select(row => row.id).Where(id => story == 0 || id == story)) runs.PrintPlayers(id);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{runs.repeated} runs were played again, each in {runs.milliseconds / runs.repeated:0} ms; {runs.otherwise} ended otherwise"));
        return runs.otherwise == 0 ? 0 : 1;
    }

    void PrintPlayers(int story)
    {
        Console.WriteLine($"{"Story " + story,-36} points  practices  lost  last try  cards  stuck  wins of each match  passes  ms/hand");
        Print(TrainingPlayer.Any, SecondDay);
        Print(TrainingPlayer.Recommended, SecondDay);
        Print(TrainingPlayer.Ahead(1), SecondDay);
        Print(TrainingPlayer.Ahead(2), SecondDay);
        // Looking ten days ahead gets a tenth of the runs but at least one: 200 become 20, and 5
        // become 1.
        Print(TrainingPlayer.Ahead(10), SecondDay, Math.Max(1, count / 10));
        Print(TrainingPlayer.Recommended, TenthDay);
        Print(TrainingPlayer.Ahead(1), TenthDay);
        PrintYield(Play(story, TrainingPlayer.Recommended, SecondDay, count));

        // The team is compared by reference, so the label depends on passing the TenthDay array
        // itself.
        void Print(TrainingPlayer player, int[] team, int? runs = null) =>
            PrintLine(player.Name + (team == TenthDay ? ", tenth day" : ""), Play(story, player, team, runs ?? count));
    }

    static void PrintLine(string name, List<Outcome> runs)
    {
        // A run that ended before a match counts as not having won it. If two of four runs won the
        // second match and one never got there, the column shows 50%.
        string won = string.Join(' ', Enumerable.Range(0, runs.Max(run => run.Won.Count))
            .Select(match => $"{runs.Average(run => run.Won.ElementAtOrDefault(match) ? 100 : 0),3:0}%"));
        double passes = 100.0 * runs.Sum(run => run.Passes) / runs.Sum(run => run.Hands);
        // At least 1, because the line below divides by it. With 8 practices finished and 6 of
        // them counted as successful, 25% are lost.
        double finished = Math.Max(1, runs.Sum(run => run.Finished));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-36} {runs.Average(run => run.Points),6:0} "
            + $"{runs.Average(run => run.Practices),10:0.0}  {100 - 100 * runs.Sum(run => run.Practices) / finished,3:0}%  {100 * runs.Sum(run => run.LastTries) / finished,7:0}%  {runs.Sum(run => run.PracticeCards) / finished,5:0.0}  "
            + $"{(double)runs.Sum(run => run.Stuck) / runs.Sum(run => run.Days),5:0.00}  {won,-20} {passes,5:0.0}%  {runs.Average(run => run.Milliseconds / run.Hands):0.0}"));
    }

    // The prices of skills and items in the story are based on these numbers.
    static void PrintYield(List<Outcome> runs)
    {
        var scores = runs.ConvertAll(run => run.Score);
        Console.WriteLine($"The median run brings {Median(score => score.CardScore.Power)} "
            + $"{Median(score => score.CardScore.Speed)} {Median(score => score.CardScore.Technique)} points, "
            + $"{Median(score => score.BondsEvidence.Power)} {Median(score => score.BondsEvidence.Speed)} "
            + $"{Median(score => score.BondsEvidence.Technique)} evidence, {Median(score => score.CardScore.Sum)} and "
            + $"{Median(score => score.BondsEvidence.Power + score.BondsEvidence.Speed + score.BondsEvidence.Technique)} together");

        // Takes the upper middle for an even count, the third of four. Each figure has its own
        // median, so they can come from different runs and needn't add up to the printed sums.
        int Median(Func<SuccessScore, int> part) => scores.Select(part).Order().ElementAt(scores.Count / 2);
    }

    /// <summary>
    /// The index is the seed, so every player meets the same teams and a second call repeats the
    /// same starts. Each game writes just its own slot of the array, which needs no lock and keeps
    /// the order.
    /// </summary>
    List<Outcome> Play(int story, TrainingPlayer player, int[] team, int count)
    {
        var outcomes = new Outcome[count];
        Parallel.For(0, count, seed =>
        {
            using var rules = content.Rules.Consult();
            if (!idle.TryTake(out var scripts))
            {
                scripts = (new(content.TrainingScript), new(content.TrainingScript));
                // Only the player's scripts learn the strategies; the umpire's just repeat games.
                TrainingPlayer.Teach(scripts.Player);
            }
            outcomes[seed] = Play(scripts, story, player, team, seed);
            idle.Add(scripts);
        });
        return [.. outcomes];
    }

    Outcome Play((CardScripts Player, CardScripts Umpire) both, int story, TrainingPlayer player, int[] team, int seed)
    {
        var scripts = both.Player;
        var random = new Random(seed);
        // The team is nine cards, and the extra card is a single one of rarity 3. Both are drawn
        // before the player makes a choice, so they depend on the seed and the team alone.
        var start = TrainingStart.Of(content, story, Nine(team, random), Nine([0, 0, 0, 1, 0], random)[0], teamGradeScore: 0, seed);
        var data = SuccessCardInitialData.Of(start, GameJson.Write(start));
        var game = new CardGame(scripts, data);
        // Scripts are reused, so each game has to set its own levels. The long brackets keep Lua
        // from interpreting quotes and backslashes in the JSON.
        scripts.Run($"Levels = require('json').decode([==[{GameJson.Write(start.rules!.partnerLevels)}]==])");
        var outcome = new Outcome();
        while (game.GameResult == StoryResultStatus.Unfinished)
        {
            if (game.Logic.IsSectionFinish)
            {
                if (!game.AfterMatch && game.Logic.Section.Match != null) outcome.Won.Add(game.Match());
                game.StartSection();
                continue;
            }
            if (player.Buys) Buy(game, outcome.Hands);
            var hand = player.Choose(scripts, game, random);
            // Must come before UseHand, because it looks at the table on which the hand was
            // chosen. The time below covers UseHand alone, not the choice.
            Note(outcome, game, hand.Count);
            long begin = Stopwatch.GetTimestamp();
            game.UseHand(hand);
            outcome.Milliseconds += Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
            if (game.Logic.ElapsedState.SpecialPracticeFinished) outcome.Finished++;
            outcome.Hands++;
            if (hand.Count == 0) outcome.Passes++;
            if (outcome.Hands > 500) throw new InvalidOperationException($"Story {story} with the seed {seed} doesn't end");
        }
        // Leaves out what the dramas given at the start are worth, so a final 900 with 300 from
        // them counts as 600.
        outcome.Points = (game.GameScore.CardScore - SuccessScore.Of(start.episodeEncounters.Select(drama => drama.episodeId)).CardScore).Sum;
        outcome.Score = game.GameScore;
        // Counts the special practice dramas received. PrintLine compares them with the finished
        // practices, and the difference is the lost ones.
        outcome.Practices = game.Dramas.Count(drama => Master.Episode.Get(drama)?.Category == Model.Master.Episode.EpisodeCategoryEnum.SpecialPractice);
        Repeat(game, both.Umpire, data);
        return outcome;
    }

    /// <summary>
    /// A hand in a special practice adds to the practice figures and isn't a day. On other days,
    /// each card that can't be played on its own counts as stuck; empty slots don't.
    /// </summary>
    static void Note(Outcome outcome, CardGame game, int cards)
    {
        if (game.Logic.SuccessSpecialPracticePartner is { } practice)
        {
            outcome.PracticeCards += cards;
            if (practice.SpecialTurnCount == 0) outcome.LastTries++;
            return;
        }
        outcome.Days++;
        outcome.Stuck += game.Logic.GetHand().Index().Count(card => card.Item != null && !game.CanBePlayedToday([card.Index]));
    }

    /// <summary>
    /// The constructor plays the record again, so it is what gets timed. Result, both scores and
    /// the rewards in their order must match. Games end on several threads, hence the lock around
    /// all three totals.
    /// </summary>
    void Repeat(CardGame game, CardScripts scripts, SuccessCardInitialData data)
    {
        var record = new SuccessCardGameData();
        game.SaveTo(record);
        long begin = Stopwatch.GetTimestamp();
        var again = new CardGame(scripts, data, record);
        double time = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        bool same = (game.GameResult, game.GameScore.CardScore, game.GameScore.BondsEvidence)
            == (again.GameResult, again.GameScore.CardScore, again.GameScore.BondsEvidence)
            && game.TreasureBox.RewardIds.SequenceEqual(again.TreasureBox.RewardIds);
        lock (idle) (repeated, otherwise, milliseconds) = (repeated + 1, otherwise + (same ? 0 : 1), milliseconds + time);
    }

    // Buys the strongest card that she can afford, as long as it can still be played several times.
    static void Buy(CardGame game, int hands)
    {
        // Considers training cards worth 19 points or more in total, and buys at most one per
        // call. The last chance comes after 18 hands, with those in practices included.
        if (hands > BuyingHands || !game.Logic.Buyable) return;
        var score = game.GameScore.CardScore;
        var best = game.Logic.ShopLineup.Lineup
            .Where(product => score.IsEnoughOf(product.CardModel.Price) && ((ISuccessPlanningCard)product.CardModel).TrainingCard)
            .MaxBy(product => ((ISuccessPlanningCard)product.CardModel).Points.Sum);
        if (best != null && ((ISuccessPlanningCard)best.CardModel).Points.Sum >= 19) game.Buy(best.Index);
    }

    const int BuyingHands = 18;

    /// <summary>
    /// The index in the team is the rarity and the value is how many to draw: SecondDay gives one
    /// card of rarity 1, five of 2 and three of 3. GetItems draws with replacement, so a card can
    /// appear twice.
    /// </summary>
    static int[] Nine(int[] team, Random random)
    {
        var cards = Master.Character.Where(card => Master.SuccessCharacterCard.GetDeckCardByCharacterId(card.id) != null && card.characterProfileId <= 60)
            .ToLookup(card => card.rarity, card => card.id);
        return [.. team.SelectMany((count, rarity) => random.GetItems(cards[rarity].ToArray(), count))];
    }

    sealed class Outcome
    {
        /// <summary>
        /// Hands counts every turn, passes and practices included, while Days leaves the practices
        /// out.
        /// </summary>
        public int Points, Practices, Finished, LastTries, PracticeCards, Days, Stuck, Hands, Passes;
        public double Milliseconds;
        public SuccessScore Score;
        public List<bool> Won { get; } = [];
    }
}
