using System.Collections;
using Quorvin.Model;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Puts the best line-up together from all cards of the player.
public static class AutoFormation
{
    /// Turns at bat, in the order in which somebody is found for them: the strongest bats come fourth, third and fifth, then the fastest legs first
    /// and second.
    internal static readonly int[] AutoCompositionOrder = [4, 3, 5, 1, 2, 6, 7, 8, 9];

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
        int captain = Player.Character.GetCharacterById(captainId)?.CharacterProfileId ?? 0;
        var search = SearchWith(Customs.All);
        search.Reorder();
        int strength = StrengthOf(now);
        bool isSomebodyAway = now.Exists(cell => cell.Character?.IsInPractice() == true);
        if (Best(search) is not { } best) return now;
        if (isSomebodyAway || StrengthOf(best) >= strength) return best;
        best = Best(SearchWith(Customs.Of(now)))!;
        // A girl can be in a team twice if the player likes, and the game proposes that to nobody.
        return StrengthOf(best) >= strength || best.CountRelievers() > now.CountRelievers() ? best : now;

        StrongestTeam SearchWith(Customs customs) => new(now, captain, customs, withForm);

        List<TeamCharacter>? Best(StrongestTeam search)
        {
            if (search.Find() is not { } found) return null;
            var cells = SupplementalAutoFill.FillPitcherTurn(found).Completed();
            KeepSeats(cells, now, captain, StrengthOf);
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

    /// The usual batting order, whatever the team earns by another one.
    public static List<TeamCharacter> ReorderStartingMember(List<TeamCharacter> cells)
    {
        var starters = cells.GetStartingMembers();
        List<TeamCharacter> order = [.. BattingOrder.Usual(starters.ConvertAll(Bat.Of)).Select(girl => starters[girl]), .. cells.GetBenchMembers()];
        foreach (var (i, cell) in order.Index()) cell.battingOrder = i + 1;
        return order;
    }
}
