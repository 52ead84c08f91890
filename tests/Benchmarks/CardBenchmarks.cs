/*
 * Measures how long it takes to rate the player's cards and to find a recommended team. Open fills
 * the shared tables and the player's state once. FirstLook recalculates each card and then calls
 * Again, so the difference between the two is the cost of the recalculation.
 */
using System.Collections;
using System.Text;
using BenchmarkDotNet.Attributes;
using Quorvin;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic;

/// Goals: 300 cards rated for every position in 10 ms, and in 0.1 ms if nothing has changed.
[MemoryDiagnoser]
public class CardBenchmarks
{
    const int Cards = 300;
    List<Character> cards = [];

    [GlobalSetup]
    public void Open()
    {
        _ = new TestHost();
        // Keeps the writing of the log out of the measured time.
        Log.Write = (_, _) => { };
        SharedConstants.I = GameJson.ReadFields<Quorvin.Model.Constants.Constants>(Encoding.UTF8.GetString(ContentFiles.Read("server/constants.json")!))!;
        // If the table has too few cards, copies of the first 50 fill the list: with 120 cards,
        // the next is a copy of number 120 % 50 = 20.
        cards = [.. Master.Character.ObjectList.Where(row => !row.IsMaterial()).Select(row => row.CreateCharacter(row.GetMaxLevel(false) / 2)).Take(Cards)];
        while (cards.Count < Cards) cards.Add(cards[cards.Count % 50].DeepCopy());
        // Gives the copies ids of their own, so that each link below belongs to exactly one card.
        for (int i = 0; i < Cards; i++) cards[i].id = (ulong)i + 1;
        Player.Character.Set(new() { characters = cards });
        Player.MemorialLink.Set(new() { memorialLinks = [.. cards.Select(card => MemorialLink.CreateLockedLink(card.id, 1))] });
        Player.CharacterProfiles.Set(new() { characterProfiles =
            [.. Master.CharacterProfile.ObjectList.Select(girl =>
                new PlayerCharacterProfile { characterProfileId = girl.id, trustRank = 1, trustLevel = 3 })] });
    }

    [Benchmark]
    public float FirstLook()
    {
        foreach (var card in cards)
        {
            card.RefreshStatus();
            card.Evaluation.ReCalculate();
        }
        return Again();
    }

    /// <summary>
    /// Reads the scores without recalculating them. The sum is returned so that the work can't be
    /// optimised away.
    /// </summary>
    [Benchmark]
    public float Again()
    {
        float sum = 0;
        foreach (var card in cards)
        {
            int score = card.Evaluation.EvaluationScore;
            for (var position = Position.Index.Pitcher; position <= Position.Index.Closer; position++)
                sum += score * card.GetPositionCoefficientForEvaluationScore(position);
        }
        return sum;
    }

    /// All steps, which the game spreads over about 25 frames.
    [Benchmark]
    public void RecommendedTeam()
    {
        // Drives the coroutine without frames. The top of the stack is the innermost step: an
        // enumerator that it yields is pushed and finished before its parent goes on, and any
        // other yielded value is passed over without waiting.
        var steps = new Stack<IEnumerator>([AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, _ => { })]);
        while (steps.TryPeek(out var step))
            if (!step.MoveNext()) steps.Pop();
            else if (step.Current is IEnumerator inner) steps.Push(inner);
    }
}
