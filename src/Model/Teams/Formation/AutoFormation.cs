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

    /// Who plays already stays if she does so well in the place of the better one.
    const float AsGood = 0.97f;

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

    /// The captain, or the girl whose story it is, when she keeps her place although the team would be stronger with another one there.
    public static Character? KeptAnyway(LineUpDraft draft)
    {
        var others = Player.Character.Characters.FindAll(card => card.CharacterMaster?.IsMaterial() == false && !card.IsInPractice());
        var chosen = (draft.ReplaceBefore, draft.ReplaceBeforePitcherTurn);
        var kept = draft.EditingOrder.Find(cell => cell.Character is { } girl && IsNeverLeftOut(girl) && others.Exists(other => IsBetter(cell, other)));
        (draft.ReplaceBefore, draft.ReplaceBeforePitcherTurn) = chosen;
        return kept?.Character;

        bool IsNeverLeftOut(Character girl) => girl.id == draft.EditingCaptainId || girl.CharacterProfileId == Character.DefaultCharacterProfileId;

        bool IsBetter(TeamCharacter place, Character other)
        {
            (draft.ReplaceBefore, draft.ReplaceBeforePitcherTurn) = (place, place.pitcherTurn);
            return draft.GainBy(draft.EditingOrder.Find(cell => cell.id == other.id) ?? new(other)) > 0;
        }
    }

    static List<TeamCharacter> Recommend(OrderRecommendEnum recommend, List<TeamCharacter> now, ulong captainId)
    {
        if (recommend == OrderRecommendEnum.Balance) return Strongest(recommend, now, captainId, withForm: false);
        // Form alone would let weak girls in: those who are strong without it count as well.
        if (recommend == OrderRecommendEnum.Condition)
            return new[] { OrderRecommendEnum.Balance, recommend }.Select(way => Strongest(way, now, captainId, withForm: true))
                .MaxBy(cells => StrengthOf(cells, withForm: true))!;
        return Pick(recommend, captainId) is { } best ? ReorderStartingMember(best) : now;
    }

    static List<TeamCharacter>? Pick(OrderRecommendEnum recommend, ulong captainId) =>
        TeamPicker.Pick(recommend, captainId, withUr: true) ?? TeamPicker.Pick(recommend, captainId, withUr: false);

    static List<TeamCharacter> Strongest(OrderRecommendEnum recommend, List<TeamCharacter> now, ulong captainId, bool withForm)
    {
        if (Pick(recommend, captainId) is not { } best) return now;
        Arrange(best, withForm);
        KeepStarters(best, now, withForm);
        KeepHeroine(best, now);
        if (now.Exists(cell => cell.Character?.IsInPractice() == true)) return InBestOrder(best);
        var standing = now.Copies();
        FillBench(now, best);
        foreach (var cells in new[] { now, best }) FreeSeats(cells, standing, withForm);
        var chosen = StrengthOf(best, withForm) <= StrengthOf(now, withForm) ? now : best;
        TakeBetterCards(chosen, withForm);
        return InBestOrder(chosen);
    }

    // A long bench counts by its average: a newcomer there may not make the team weaker than it was.
    static void FreeSeats(List<TeamCharacter> cells, List<TeamCharacter> standing, bool withForm)
    {
        int strength = StrengthOf(standing, withForm), members = standing.Count(cell => cell.id != 0);
        while (cells.Count(cell => cell.id != 0) > members && StrengthOf(cells, withForm) < strength)
        {
            var newcomers = cells.FindAll(cell => cell is { id: not 0, IsBenchMember: true } && !standing.Exists(old => old.id == cell.id)
                && cell.Character?.CharacterProfileId != Character.DefaultCharacterProfileId);
            if (newcomers.MinBy(cell => cell.EvaluationScore) is not { } weakest) return;
            weakest.id = 0;
        }
    }

    // Who keeps her place, because she is the captain for instance, has it with the best of her cards.
    static void TakeBetterCards(List<TeamCharacter> cells, bool withForm)
    {
        foreach (var cell in cells)
        {
            if (cell.Character is not { } girl) continue;
            bool anyRole = cell is { IsBenchMember: true, pitcherTurn: 0 };
            foreach (var card in Player.Character.Characters.FindAll(card => card.CharacterProfileId == girl.CharacterProfileId
                && card.Evaluation.EvaluationScore > girl.Evaluation.EvaluationScore && card.CharacterMaster?.IsMaterial() == false && !card.IsInPractice()
                && (anyRole || card.IsPitcher() == girl.IsPitcher()) && cells.TrueForAll(other => other == cell || other.id != card.id && other.CanCoexistWith(card))))
            {
                var (before, strength) = (cell.id, StrengthOf(cells, withForm));
                cell.id = card.id;
                if (StrengthOf(cells, withForm) <= strength) cell.id = before;
            }
        }
    }

    static void FillBench(List<TeamCharacter> cells, List<TeamCharacter> best)
    {
        foreach (var girl in best.Select(cell => cell.Character).OfType<Character>())
        {
            if (cells.Count(cell => cell.id != 0) >= best.Count(cell => cell.id != 0)) return;
            if (cells.Find(cell => cell is { id: 0, IsBenchMember: true }) is { } seat && girl.GoesWith(cells)) seat.id = girl.id;
        }
    }

    // Nobody loses her place to a girl who is hardly better.
    static void KeepStarters(List<TeamCharacter> best, List<TeamCharacter> now, bool withForm)
    {
        var starters = now.FindAll(IsFielder);
        foreach (var place in best.FindAll(cell => IsFielder(cell) && !now.Exists(old => old.IsStartingMember && old.id == cell.id)))
        {
            // On the bench already, so that nobody else has to leave the team.
            var seat = best.FindAll(cell => cell.IsBenchMember && starters.Exists(old => old.id == cell.id)).MaxBy(Score);
            if (seat != null && Score(seat) >= Score(place) * AsGood) (place.id, seat.id) = (seat.id, place.id);

            float Score(TeamCharacter cell) => ScoreAt(place, cell.Character!, withForm);
        }

        static bool IsFielder(TeamCharacter cell) => cell.IsStartingMember && cell.Character?.IsPitcher() == false;
    }

    // In the first days the girl whose story it is goes on pitching, as long as the player lets her.
    static void KeepHeroine(List<TeamCharacter> best, List<TeamCharacter> now)
    {
        if (Player.User.User is not { IsInFirstDays: true } || !now.Exists(cell => IsHers(cell) && IsMound(cell))) return;
        if (best.Find(IsMound) is { } mound && !IsHers(mound) && best.Find(IsHers) is { } seat) (mound.id, seat.id) = (seat.id, mound.id);

        static bool IsMound(TeamCharacter cell) => cell.Position == Position.Index.Pitcher;
        static bool IsHers(TeamCharacter cell) => cell.Character?.CharacterProfileId == Character.DefaultCharacterProfileId;
    }

    static float ScoreAt(TeamCharacter place, Character girl, bool withForm) =>
        new StartingCalculator(new SimulatableCharacter(girl, place.Position)).Score * (withForm ? girl.FormInMatch : 1);

    static int StrengthOf(List<TeamCharacter> cells, bool withForm = false)
    {
        var strength = TeamStrength.Of(cells, captainSkills: null);
        return withForm ? strength.WithFormOf(cells) : strength.Score.TotalScore;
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
            return [.. places.Select(place => ScoreAt(place, girl, withForm) - least)];
        })!;
        var others = new Queue<Character>(fielders.Except(starters));
        foreach (var cell in cells.FindAll(cell => cell.IsBenchMember && fielders.Contains(cell.Character!))) cell.id = others.Dequeue().id;
        foreach (var (place, girl) in places.Zip(starters)) place.id = girl.id;
    }

    // Some of what a team earns together hangs on who bats where. But for that no pitcher bats before those who hit better.
    static List<TeamCharacter> InBestOrder(List<TeamCharacter> cells)
    {
        var ordered = ReorderStartingMember(cells.Copies());
        return PlaceOfPitcher(cells) >= PlaceOfPitcher(ordered) && StrengthOf(cells) > StrengthOf(ordered) ? cells : ordered;

        static int PlaceOfPitcher(List<TeamCharacter> cells) => cells.Find(cell => cell.Position == Position.Index.Pitcher)!.battingOrder;
    }

    public static List<TeamCharacter> ReorderStartingMember(List<TeamCharacter> cells)
    {
        var starters = cells.GetStartingMembers();
        var order = Next(3, status => status.meet + status.power);
        order.AddRange(Next(2, status => status.meet + status.agility));
        order.AddRange(Next(starters.Count, status => status.meet + status.power + status.agility));
        order.AddRange(cells.GetBenchMembers());
        for (int i = 0; i < order.Count; i++) order[i].battingOrder = i < AutoCompositionOrder.Length ? AutoCompositionOrder[i] : i + 1;
        return [.. order.OrderBy(cell => cell.battingOrder)];

        List<TeamCharacter> Next(int count, Func<FielderStatus, int> strength)
        {
            var next = starters.OrderByDescending(cell => cell.GetPositionCoefficient() * strength(cell.Character?.FielderStatus ?? new()))
                .Take(count).ToList();
            starters.RemoveAll(next.Contains);
            return next;
        }
    }
}
