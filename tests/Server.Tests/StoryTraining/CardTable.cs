using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Success;
using Quorvin.SuccessCardGame;

namespace Quorvin.StoryTraining;

/// Starts card games and plays them as the game recommends. The thread must use the rules of the content.
static class CardTable
{
    public const int FirstStory = 1, Exams = 21, LongCamp = 32, Festival = 40;

    /// The stored data of a school that has unlocked the other stories.
    public static readonly object AfterFirstStory = new { stories = new Dictionary<string, object> { ["1"] = new { finishes = 1 } } };

    public static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    /// The first nine girls of every school.
    public static readonly int[] Newcomers = [1010021, 1030011, 1020010, 1040010, 1050011, 1060011, 1070010, 1080011, 1090011];

    // A school after some days, with the girls who support it.
    static readonly int[] Nine = [1010011, 1020011, 1030012, 1040010, 1050012, 1060012, 1080023, 1100012, 1150023];
    const int Helper = 1110023;

    [ThreadStatic] static CardScripts? scripts;

    public static CardScripts Dealer => scripts ??= new(Content.TrainingScript);

    public static StoryStartResponse Start(int story, int seed = 1) => TrainingStart.Of(Content, story, Nine, Helper, teamGradeScore: 0, seed);

    public static CardGame Open(StoryStartResponse start) => Open(GameJson.Write(start));

    /// <param name="start">The data from the server.</param>
    public static CardGame Open(string start, SuccessCardGameData? record = null, string? version = null) =>
        new(Dealer, SuccessCardInitialData.Of(GameJson.Read<StoryStartResponse>(start)!, start, version), record);

    /// Plays one step: a match or the next section if one has ended, sometimes a purchase, and otherwise a hand.
    public static void GoOn(CardGame game, Random player)
    {
        if (game.Logic.IsSectionFinish && !game.AfterMatch) game.Match();
        else if (game.Logic.IsSectionFinish) game.StartSection();
        else if (player.Next(3) == 0 && game.Logic.Buyable
            && game.Logic.ShopLineup.Lineup.FirstOrDefault(product => game.GameScore.CardScore.IsEnoughOf(product.CardModel.Price)) is { } product)
            game.Buy(product.Index);
        else game.UseHand(game.GetRecommendHandCombination());
    }

    /// Plays any possible hand, however bad.
    public static void PlayAnything(CardGame game, Random player)
    {
        if (!game.Logic.IsSectionFinish && player.Next(4) > 0)
        {
            int[] slots = [0, 1, 2, 3, 4];
            player.Shuffle(slots);
            List<int> hand = [];
            foreach (int slot in slots)
                if (player.Next(4) > 0 && game.HandSelectableConfirmation([.. hand, slot])) hand.Add(slot);
            if (game.HandCombinationConfirmation(hand))
            {
                game.UseHand(hand);
                return;
            }
        }
        GoOn(game, player);
    }

    public static bool IsOver(CardGame game) => game.GameResult != StoryResultStatus.Unfinished;

    public static SuccessCardGameData RecordOf(CardGame game)
    {
        var record = new SuccessCardGameData();
        game.SaveTo(record);
        return GameJson.Read<SuccessCardGameData>(GameJson.Write(record))!;
    }

    /// Everything that a player can see.
    public static string Look(CardGame game)
    {
        var logic = game.Logic;
        return string.Join('\n',
            $"{game.GameResult} {logic.Section.sectionNumber} {logic.Month} {logic.Turn} {game.AfterMatch} {game.IsPossibleToPassThisTurn} {logic.IsSpecialPracticeMode} {logic.Buyable}",
            $"{game.GameScore.CardScore} {game.GameScore.BondsEvidence} {string.Join(' ', game.TreasureBox.RewardIds)}",
            Cards(logic.GetHand()), Cards(logic.ViewNextCard()), $"{logic.DeckRemainCount} {logic.UsedCardCount} {logic.Landmark?.Count}",
            string.Join(' ', logic.ShopLineup.Lineup.Select(product => product.Index)),
            string.Join(' ', logic.PracticePartners.Select(partner => $"{partner.Model.id}:{partner.Level}:{partner.Intimacy}:{partner.RemainingTurnCount}")));

        static string Cards(IEnumerable<ISuccessPlanningCard?> cards) => string.Join(' ', cards.Select(card => $"{card?.Id}:{card?.CurrentLifetime}"));
    }
}
