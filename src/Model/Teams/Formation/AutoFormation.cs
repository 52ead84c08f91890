using System.Collections;
using Quorvin.Model;
using Quorvin.Model.TeamSkill;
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

    /// So much stronger a team has to be before another girl leads it.
    const double ClearlyStronger = 1.02;

    /// Steps that end with the line-up, in batting order. A worker does it: nothing may change the player's cards meanwhile.
    /// <param name="now">What stands there, with its captain; without it the saved team. It stays where there is none better.</param>
    public static IEnumerator CalculateRecommendedOrder(OrderRecommendEnum recommend, Action<List<TeamCharacter>> result,
        (List<TeamCharacter> Cells, ulong CaptainId)? now = null)
    {
        var (cells, captainId) = now ?? (Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
        var work = Task.Run(() => Recommend(recommend, cells.Completed().Copies(), captainId));
        yield return Wait.For(work);
        result(work.GetAwaiter().GetResult());
    }

    static List<TeamCharacter> Recommend(OrderRecommendEnum recommend, List<TeamCharacter> now, ulong captainId)
    {
        bool withForm = recommend == OrderRecommendEnum.Condition;
        if (recommend != OrderRecommendEnum.Balance && !withForm)
            return (TeamPicker.Pick(recommend, withUr: true) ?? TeamPicker.Pick(recommend, withUr: false)) is { } chosen ? ReorderStartingMember(chosen) : now;
        captainId = StrongestCaptain(now, captainId);
        int captain = Player.Character.GetCharacterById(captainId)?.CharacterProfileId ?? 0, strength = StrengthOf(now);
        bool isSomebodyAway = now.Exists(cell => cell.Character?.IsInPractice() == true);
        if (Best(Customs.All) is not { } best) return now;
        if (isSomebodyAway || StrengthOf(best) >= strength) return best;
        best = Best(Customs.Of(now))!;
        // A girl can be in a team twice if the player likes, and the game proposes that to nobody.
        return StrengthOf(best) >= strength || best.CountRelievers() > now.CountRelievers() ? best : now;

        List<TeamCharacter>? Best(Customs customs)
        {
            if (new StrongestTeam(now, captain, customs, withForm).Find() is not { } found) return null;
            var cells = SupplementalAutoFill.FillPitcherTurn(found).Completed();
            KeepSeats(cells, now, captain, StrengthOf);
            LiftBetterBats(cells, order => TeamSkillOracle.GetAffectTeamSkillInformation(order).GradePoint);
            return [.. cells.OrderBy(cell => cell.battingOrder)];
        }

        int StrengthOf(List<TeamCharacter> cells)
        {
            var led = TeamStrength.LedBy(captainId, cells);
            return withForm ? led.WithFormOf(cells) : led.Score.TotalScore;
        }
    }

    /// Nobody but the captain comes to the bench for a member with whom the team is as strong.
    static void KeepSeats(List<TeamCharacter> cells, List<TeamCharacter> now, int captain, Func<List<TeamCharacter>, int> strengthOf)
    {
        var members = now.ConvertAll(cell => cell.Character).OfType<Character>().Where(girl => !girl.IsInPractice())
            .OrderByDescending(girl => new BenchCalculator(new SimulatableCharacter(girl, Position.Index.Bench)).Score).ToList();
        int strength = strengthOf(cells);
        foreach (var seat in cells.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0, Character: { } girl }
            && girl.CharacterProfileId != captain && !members.Contains(girl)))
        {
            var others = cells.FindAll(cell => cell != seat);
            if (members.Find(girl => girl.GoesWith(others)) is not { } member) continue;
            ulong newcomer = seat.id;
            seat.id = member.id;
            if (strengthOf(cells) < strength) seat.id = newcomer;
        }
    }

    /// Who leads the team: its captain, unless it is clearly stronger with another one.
    public static ulong StrongestCaptain(List<TeamCharacter> cells, ulong captainId)
    {
        ulong captain = MyOrder.ChooseCaptain(cells, captainId), other = cells.Select(cell => cell.id).MaxBy(WorthOf);
        return WorthOf(other) - WorthOf(captain) > TeamStrength.LedBy(captain, cells).Score.TotalScore * (ClearlyStronger - 1) ? other : captain;

        int WorthOf(ulong leader) => LineUpDraft.GetCaptainSkills(cells, leader).GetSkillEvaluation();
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
    static void LiftBetterBats(List<TeamCharacter> cells, Func<List<TeamCharacter>, int> strengthOf)
    {
        // A change can make way for another one.
        while (Lift(0, Sluggers, AsSlugger) | Lift(Sluggers, Runners, AsRunner)) { }

        bool Lift(int first, int count, Func<FielderStatus, int> strength)
        {
            bool isLifted = false;
            foreach (int place in AutoCompositionOrder.Skip(first).Take(count))
            {
                if (BatterAt(place) is not { } weak) continue;
                int least = strengthOf(cells);
                foreach (var better in AutoCompositionOrder.Skip(first + count).Select(BatterAt).OfType<TeamCharacter>()
                    .Where(cell => BatOf(cell, strength) > BatOf(weak, strength) * ClearlyBetter).OrderByDescending(cell => BatOf(cell, strength)).ToList())
                {
                    (weak.battingOrder, better.battingOrder) = (better.battingOrder, weak.battingOrder);
                    if (strengthOf(cells) >= least)
                    {
                        isLifted = true;
                        break;
                    }
                    (weak.battingOrder, better.battingOrder) = (better.battingOrder, weak.battingOrder);
                }
            }
            return isLifted;
        }

        TeamCharacter? BatterAt(int place) => cells.Find(cell => cell.id != 0 && cell.battingOrder == place && cell.Position != Position.Index.Pitcher);
    }

    static int AsSlugger(FielderStatus status) => status.meet + status.power;

    static int AsRunner(FielderStatus status) => status.meet + status.agility;

    static float BatOf(TeamCharacter cell, Func<FielderStatus, int> strength) =>
        cell.GetPositionCoefficient() * strength(cell.Character?.FielderStatus ?? new());
}
