using System.Collections;
using Quorvin.Model;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Finds the best line-up from all cards of the player.
public static class AutoFormation
{
    /// The order in which batting places are filled: the strongest batters are fourth, third and fifth, then the fastest runners are first and second.
    internal static readonly int[] AutoCompositionOrder = [4, 3, 5, 1, 2, 6, 7, 8, 9];

    /// The captain changes only if that makes the team stronger by this factor.
    const double ClearlyStronger = 1.02;

    /// Calculates the line-up on a worker thread, and returns it in batting order. The player's cards must not change in the meantime.
    /// <param name="now">The current line-up with its captain; null for the saved team. It is returned if there is no better one.</param>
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
        int[] staying = StayingWith(now, captainId);
        var search = SearchWith(Customs.All);
        search.Reorder();
        int strength = StrengthOf(now);
        bool isSomebodyAway = now.Exists(cell => cell.Character?.IsInPractice() == true);
        if (Best(search) is not { } best) return now;
        if (isSomebodyAway || StrengthOf(best) >= strength) return best;
        best = Best(SearchWith(Customs.Of(now)))!;
        // A player can have the same girl in her team twice, but the game never suggests that.
        return StrengthOf(best) >= strength || best.CountRelievers() > now.CountRelievers() ? best : now;

        StrongestTeam SearchWith(Customs customs) => new(now, staying, customs, withForm);

        List<TeamCharacter>? Best(StrongestTeam search)
        {
            if (search.Find() is not { } found) return null;
            var cells = SupplementalAutoFill.FillPitcherTurn(found).Completed();
            LetBetterBatsIn(cells, StrengthOf);
            KeepSeats(cells, now, staying, StrengthOf);
            return [.. cells.OrderBy(cell => cell.battingOrder)];
        }

        int StrengthOf(List<TeamCharacter> cells)
        {
            var led = TeamStrength.LedBy(captainId, cells);
            return withForm ? led.WithFormOf(cells) : led.Score.TotalScore;
        }
    }

    /// A strong batter would normally move up in the order, which could break up a group with a
    /// bonus. If she takes the place of a weaker batter instead, the bonus stays.
    static void LetBetterBatsIn(List<TeamCharacter> cells, Func<List<TeamCharacter>, int> strengthOf)
    {
        int strength = strengthOf(cells);
        foreach (var starter in cells.Where(cell => cell is { IsStartingMember: true, pitcherTurn: 0 }))
        {
            foreach (var spare in cells.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0, Character: { } girl } && starter.IsOpenTo(girl)))
            {
                float bat = Bat.Of(starter).In(starter.battingOrder);
                (starter.id, spare.id) = (spare.id, starter.id);
                if (strengthOf(cells) is var changed && changed > strength && Bat.Of(starter).In(starter.battingOrder) >= bat) strength = changed;
                else (starter.id, spare.id) = (spare.id, starter.id);
            }
        }
    }

    /// The captain, and the partner if the player has put her in the team: their removal would need an explanation.
    static int[] StayingWith(List<TeamCharacter> now, ulong captainId)
    {
        int captain = Player.Character.GetCharacterById(captainId)?.CharacterProfileId ?? 0;
        int partner = Player.Mypage.Data?.mypage?.playerTrustedCharacterProfileId ?? 0;
        return partner != captain && now.Exists(cell => cell.Character?.CharacterProfileId == partner) ? [captain, partner] : [captain];
    }

    /// Girls on the bench are replaced only if that makes the team stronger, or for girls who have to stay in the team.
    static void KeepSeats(List<TeamCharacter> cells, List<TeamCharacter> now, int[] staying, Func<List<TeamCharacter>, int> strengthOf)
    {
        var members = now.ConvertAll(cell => cell.Character).OfType<Character>().Where(girl => !girl.IsInPractice())
            .OrderByDescending(girl => new BenchCalculator(new SimulatableCharacter(girl, Position.Index.Bench)).Score).ToList();
        int strength = strengthOf(cells);
        foreach (var seat in cells.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0, Character: { } girl }
            && !staying.Contains(girl.CharacterProfileId) && !members.Contains(girl)))
        {
            var others = cells.FindAll(cell => cell != seat);
            if (members.Find(girl => girl.GoesWith(others)) is not { } member) continue;
            ulong newcomer = seat.id;
            seat.id = member.id;
            if (strengthOf(cells) < strength) seat.id = newcomer;
        }
    }

    /// The current captain, unless the team is clearly stronger with another one.
    public static ulong StrongestCaptain(List<TeamCharacter> cells, ulong captainId)
    {
        ulong captain = MyOrder.ChooseCaptain(cells, captainId), other = cells.Select(cell => cell.id).MaxBy(WorthOf);
        return WorthOf(other) - WorthOf(captain) > TeamStrength.LedBy(captain, cells).Score.TotalScore * (ClearlyStronger - 1) ? other : captain;

        int WorthOf(ulong leader) => LineUpDraft.GetCaptainSkills(cells, leader).GetSkillEvaluation();
    }

    /// Applies the standard batting order, ignoring bonuses.
    public static List<TeamCharacter> ReorderStartingMember(List<TeamCharacter> cells)
    {
        var starters = cells.GetStartingMembers();
        List<TeamCharacter> order = [.. BattingOrder.Usual(starters.ConvertAll(Bat.Of)).Select(girl => starters[girl]), .. cells.GetBenchMembers()];
        foreach (var (i, cell) in order.Index()) cell.battingOrder = i + 1;
        return order;
    }
}
