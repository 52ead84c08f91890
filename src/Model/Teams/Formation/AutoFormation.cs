using System.Collections;
using Quorvin.Model;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Puts the best line-up together from all cards of the player.
public static class AutoFormation
{
    /// The strongest bats come fourth, third and fifth, then the fastest legs first and second.
    static readonly int[] AutoCompositionOrder = [4, 3, 5, 1, 2, 6, 7, 8, 9];
    const int Sluggers = 3, Runners = 2;

    /// So much better is a bat that everybody would let her change places.
    const double ClearlyBetter = 1.15;

    /// For less of the team's strength nobody moves.
    public const double Slight = 0.01;

    /// Where somebody does, the few changes bring at least so much of what all of them would.
    public const double NearlyAll = 0.8;

    /// For less of the team's strength its captain doesn't go to the bench.
    public const double WorthOfCaptain = 0.02;

    /// For less of it nobody starts who has learned to pitch for a few innings.
    public const double WorthOfStarter = 0.02;

    /// For less of it the bench keeps its only catcher.
    public const double WorthOfCatcher = 0.01;

    /// Steps that end with the line-up, in batting order. A worker does it: nothing may change the player's cards meanwhile.
    /// <param name="now">What stands there, with its captain; without it the saved team. It stays where there is none better.</param>
    public static IEnumerator CalculateRecommendedOrder(OrderRecommendEnum recommend, Action<List<TeamCharacter>> result,
        (List<TeamCharacter> Cells, ulong CaptainId)? now = null)
    {
        var (cells, captainId) = now ?? (Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
        var work = Task.Run(() => Settle(recommend, cells.Completed().Copies(), captainId));
        yield return Wait.For(work);
        result(work.GetAwaiter().GetResult());
    }

    // Once some have moved, more can be worth it. All of that comes at once, so that nobody proposes anything to those who stand there then.
    static List<TeamCharacter> Settle(OrderRecommendEnum recommend, List<TeamCharacter> now, ulong captainId)
    {
        var best = Recommend(recommend, now, captainId);
        while (recommend == OrderRecommendEnum.Balance)
        {
            captainId = MyOrder.ChooseCaptain(best, captainId);
            var next = Recommend(recommend, best.Copies(), captainId);
            if (StrengthOf(next) <= StrengthOf(best)) break;
            best = next;
        }
        return best;

        int StrengthOf(List<TeamCharacter> cells) => TeamStrength.LedBy(captainId, cells).Score.TotalScore;
    }

    static List<TeamCharacter> Recommend(OrderRecommendEnum recommend, List<TeamCharacter> now, ulong captainId)
    {
        int captain = Player.Character.GetCharacterById(captainId)?.CharacterProfileId ?? 0;
        bool plays = IsStarting(captain, now), hasCatcher = now.HasCatcherOnBench();
        if (recommend == OrderRecommendEnum.Balance) return Strongest(recommend, now, StrengthOf);
        // Form alone would let weak girls in: those who are strong without it count as well.
        if (recommend == OrderRecommendEnum.Condition)
            return new[] { OrderRecommendEnum.Balance, recommend }.Select(way => Strongest(way, now.Copies(), WithForm)).MaxBy(WithForm)!;
        return Pick(recommend) is { } best ? ReorderStartingMember(best) : now;

        int StrengthOf(List<TeamCharacter> cells) => Weighed(TeamStrength.LedBy(captainId, cells).Score.TotalScore, cells);
        int WithForm(List<TeamCharacter> cells) => Weighed(TeamStrength.LedBy(captainId, cells).WithFormOf(cells), cells);
        int Weighed(int strength, List<TeamCharacter> cells) => (int)(strength * (1 - (plays && !IsStarting(captain, cells) ? WorthOfCaptain : 0)
            - (cells.HasTrainedStarter() ? 0 : WorthOfStarter) - (hasCatcher && !cells.HasCatcherOnBench() ? WorthOfCatcher : 0)));
    }

    static bool IsStarting(int girl, List<TeamCharacter> cells) => cells.Exists(cell => cell.IsStartingMember && cell.Character?.CharacterProfileId == girl);

    static List<TeamCharacter>? Pick(OrderRecommendEnum recommend) =>
        TeamPicker.Pick(recommend, withUr: true) ?? TeamPicker.Pick(recommend, withUr: false);

    static List<TeamCharacter> Strongest(OrderRecommendEnum recommend, List<TeamCharacter> now, Func<List<TeamCharacter>, int> strengthOf)
    {
        if (Pick(recommend) is not { } best) return now;
        Arrange(best, withForm: recommend == OrderRecommendEnum.Condition);
        return new FewChanges(now, best, strengthOf).Make();
    }

    // Somebody can be the best for a place and still be worth more in another one: those who are in the team stand where all together count most.
    static void Arrange(List<TeamCharacter> cells, bool withForm)
    {
        var fielders = cells.Where(cell => cell.Character?.IsPitcher() == false).Select(cell => cell.Character!).ToList();
        var places = cells.FindAll(cell => cell.IsStartingMember && fielders.Contains(cell.Character!));
        float onBench = TeamGradeScoreCalculator.ShareOfBench(cells.Count(cell => cell is { id: not 0, IsBenchMember: true }));
        var starters = BestPlaces.Fill(fielders, places.Count, girl =>
        {
            float least = new BenchCalculator(new SimulatableCharacter(girl, Position.Index.Bench)).Score * onBench;
            return [.. places.Select(place => new StartingCalculator(new SimulatableCharacter(girl, place.Position)).Score * (withForm ? girl.FormInMatch : 1) - least)];
        })!;
        var others = new Queue<Character>(fielders.Except(starters));
        foreach (var cell in cells.FindAll(cell => cell.IsBenchMember && fielders.Contains(cell.Character!))) cell.id = others.Dequeue().id;
        foreach (var (place, girl) in places.Zip(starters)) place.id = girl.id;
    }

    public static List<TeamCharacter> ReorderStartingMember(List<TeamCharacter> cells)
    {
        var starters = cells.GetStartingMembers();
        var order = Next(Sluggers, AsSlugger);
        order.AddRange(Next(Runners, AsRunner));
        order.AddRange(Next(starters.Count, status => status.meet + status.power + status.agility));
        order.AddRange(cells.GetBenchMembers());
        for (int i = 0; i < order.Count; i++) order[i].battingOrder = i < AutoCompositionOrder.Length ? AutoCompositionOrder[i] : i + 1;
        return [.. order.OrderBy(cell => cell.battingOrder)];

        List<TeamCharacter> Next(int count, Func<FielderStatus, int> strength)
        {
            var next = starters.OrderByDescending(cell => BatOf(cell, strength)).Take(count).ToList();
            starters.RemoveAll(next.Contains);
            return next;
        }
    }

    /// Of those that are as strong, nobody expects a line-up with a weak bat in the middle. The pitcher stays where she is.
    public static void LiftBetterBats(List<TeamCharacter> cells, Func<List<TeamCharacter>, int> strengthOf)
    {
        Lift(0, Sluggers, AsSlugger);
        Lift(Sluggers, Runners, AsRunner);

        void Lift(int first, int count, Func<FielderStatus, int> strength)
        {
            foreach (int place in AutoCompositionOrder.Skip(first).Take(count))
            {
                if (BatterAt(place) is not { } weak) continue;
                int least = strengthOf(cells);
                foreach (var better in AutoCompositionOrder.Skip(first + count).Select(BatterAt).OfType<TeamCharacter>()
                    .Where(cell => BatOf(cell, strength) > BatOf(weak, strength) * ClearlyBetter).OrderByDescending(cell => BatOf(cell, strength)).ToList())
                {
                    (weak.battingOrder, better.battingOrder) = (better.battingOrder, weak.battingOrder);
                    if (strengthOf(cells) >= least) break;
                    (weak.battingOrder, better.battingOrder) = (better.battingOrder, weak.battingOrder);
                }
            }
        }

        TeamCharacter? BatterAt(int place) => cells.Find(cell => cell.id != 0 && cell.battingOrder == place && cell.Position != Position.Index.Pitcher);
    }

    static int AsSlugger(FielderStatus status) => status.meet + status.power;

    static int AsRunner(FielderStatus status) => status.meet + status.agility;

    static float BatOf(TeamCharacter cell, Func<FielderStatus, int> strength) => cell.GetPositionCoefficient() * strength(cell.Character?.FielderStatus ?? new());
}
