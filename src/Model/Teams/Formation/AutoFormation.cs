using System.Collections;
using Quorvin.Model;
using Quorvin.Model.Enum;
using Quorvin.Scene.Order;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Puts the best line-up together from all cards of the player.
public static class AutoFormation
{
    const int AutoCompositionMaxCharacterNum = 500;

    static readonly Position.Index[] StartingMemberPosition =
    [
        Position.Index.Starting, Position.Index.Catcher, Position.Index.ShortStop, Position.Index.Second, Position.Index.Center,
        Position.Index.Third, Position.Index.First, Position.Index.Right, Position.Index.Left,
    ];

    static readonly Position.Index[] BenchMemberPosition = [Position.Index.Receiver, Position.Index.Closer, Position.Index.Bench];

    /// The strongest bats come fourth, third and fifth, then the fastest legs first and second.
    static readonly int[] AutoCompositionOrder = [4, 3, 5, 1, 2, 6, 7, 8, 9];

    readonly record struct Candidate(Character Character, int Score);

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
        if ((GetBestCharacterList(recommend, captainId, ignoreUr: false) ?? GetBestCharacterList(recommend, captainId, ignoreUr: true)) is not { } best) return now;
        if (recommend != OrderRecommendEnum.Balance) return ReorderStartingMember(best);
        Arrange(best);
        if (now.Exists(cell => cell.Character?.IsInPractice() == true)) return InBestOrder(best);
        // The bench counts by its average, so the last to come may cost more than they bring.
        while (MembersOf(now) < MembersOf(best) && StrengthOf(best) < StrengthOf(now)
            && best.FindLast(cell => cell is { id: not 0, IsBenchMember: true, pitcherTurn: 0 }) is { } last) last.id = 0;
        return InBestOrder(StrengthOf(best) < StrengthOf(now) ? now : best);

        static int MembersOf(List<TeamCharacter> cells) => cells.Count(cell => cell.id != 0);
    }

    static int StrengthOf(List<TeamCharacter> cells) => TeamStrength.Of(cells, captainSkills: null).Score.TotalScore;

    // Somebody can be the best for a place and still be worth more in another one: those who are in the team stand where all together count most.
    static void Arrange(List<TeamCharacter> cells)
    {
        var fielders = cells.Where(cell => cell.Character?.IsPitcher() == false).Select(cell => cell.Character!).ToList();
        var places = cells.FindAll(cell => cell.IsStartingMember && fielders.Contains(cell.Character!));
        float onBench = TeamGradeScoreCalculator.ShareOfBench(cells.Count(cell => cell is { id: not 0, IsBenchMember: true }));
        // The best way to fill each set of places with those looked at so far.
        var best = new (float Score, Character[] Girls)?[1 << places.Count];
        best[0] = (0, new Character[places.Count]);
        foreach (var girl in fielders)
        {
            float least = new BenchCalculator(new SimulatableCharacter(girl, Position.Index.Bench)).Score * onBench;
            float[] gains = [.. places.Select(place => new StartingCalculator(new SimulatableCharacter(girl, place.Position)).Score - least)];
            for (int filled = best.Length - 1; filled >= 0; filled--)
            {
                if (best[filled] is not { } before) continue;
                for (int i = 0; i < places.Count; i++)
                {
                    int more = filled | 1 << i;
                    if (more == filled || best[more]?.Score >= before.Score + gains[i]) continue;
                    var girls = before.Girls.ToArray();
                    girls[i] = girl;
                    best[more] = (before.Score + gains[i], girls);
                }
            }
        }
        var starters = best[^1]!.Value.Girls;
        var others = new Queue<Character>(fielders.Except(starters));
        foreach (var cell in cells.FindAll(cell => cell.IsBenchMember && fielders.Contains(cell.Character!))) cell.id = others.Dequeue().id;
        foreach (var (place, girl) in places.Zip(starters)) place.id = girl.id;
    }

    // Some of what a team earns together hangs on who bats where.
    static List<TeamCharacter> InBestOrder(List<TeamCharacter> cells)
    {
        var ordered = ReorderStartingMember(cells.Copies());
        return StrengthOf(ordered) < StrengthOf(cells) ? cells : ordered;
    }

    static List<TeamCharacter>? GetBestCharacterList(OrderRecommendEnum recommend, ulong captainId, bool ignoreUr)
    {
        var pool = MakeHasCharactersList(recommend);
        if (ignoreUr) pool.RemoveAll(character => character.Rarity == RarityEnum.UR);

        var open = new Dictionary<Position.Index, List<Candidate>>();
        var cells = new List<TeamCharacter>();
        if (!FillField()) return null;
        FillBench();
        while (cells.Count < MyOrder.StartingMemberOrderMax + MyOrder.BenchMemberOrderMax) cells.Add(new() { battingOrder = cells.Count + 1 });
        return cells;

        // False when nobody is left for a position.
        bool FillField()
        {
            foreach (var position in StartingMemberPosition) open[position] = GetEvaluatedCharacterList(pool, position, recommend);
            while (open.Count > 0)
            {
                if (open.Values.Any(candidates => candidates.Count == 0)) return false;
                var position = MostWanted(open);
                bool pitches = position == Position.Index.Starting;
                Take(open[position][0].Character, pitches ? Position.Index.Pitcher : position, pitches ? Position.PitcherTurn.Starter : Position.PitcherTurn.None);
                open.Remove(position);
            }
            return true;
        }

        void FillBench()
        {
            pool.RemoveAll(character => cells.Exists(cell => !cell.CanCoexistWith(character)));
            foreach (var position in BenchMemberPosition) open[position] = GetEvaluatedCharacterList(pool, position, recommend);
            PreferOtherGirls();
            var bench = open[Position.Index.Bench];
            foreach (var job in BenchMemberPosition.Where(Position.IsPositionRelatePitcher))
            {
                if ((open[job].Count > 0 ? open[job] : bench) is not [var next, ..]) break;
                open.Remove(job);
                Take(next.Character, Position.Index.Bench, next.Character.IsPitcher() ? Position.GetPitcherTurnFromPosition(job) : Position.PitcherTurn.None);
            }
            int members = MyOrder.StartingMemberOrderMax + LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0);
            foreach (var girl in NeverLeftOut(cells, captainId, [.. bench.Select(candidate => candidate.Character)]).Take(members - cells.Count))
                Take(girl, Position.Index.Bench, Position.PitcherTurn.None);
            while (cells.Count < members && bench.Count > 0) Take(bench[0].Character, Position.Index.Bench, Position.PitcherTurn.None);
        }

        void Take(Character character, Position.Index position, Position.PitcherTurn turn)
        {
            cells.Add(new() { id = character.id, position = (int)position, battingOrder = cells.Count + 1, pitcherTurn = (int)turn });
            var excluded = pool.Where(other => !Character.CanCoexistWith(character, other)).ToHashSet();
            foreach (var candidates in open.Values) candidates.RemoveAll(candidate => excluded.Contains(candidate.Character));
            PreferOtherGirls();
        }

        // Two cards of one girl may play together, but only do where nobody else is left.
        void PreferOtherGirls()
        {
            foreach (var candidates in open.Values)
            {
                var again = candidates.FindAll(candidate => cells.Exists(cell => cell.Character!.CharacterProfileId == candidate.Character.CharacterProfileId));
                candidates.RemoveAll(again.Contains);
                candidates.AddRange(again);
            }
        }
    }

    // The captain, and the girl whose story it is.
    static List<Character> NeverLeftOut(List<TeamCharacter> cells, ulong captainId, List<Character> pool)
    {
        var captain = Player.Character.GetCharacterById(captainId);
        return [.. new[] { captain?.CharacterProfileId, Character.DEFAULT_CHARACTER_PROFILE_ID }.Distinct()
            .Where(girl => !cells.Exists(cell => cell.Character?.CharacterProfileId == girl))
            .Select(girl => pool.Where(card => card.CharacterProfileId == girl).MaxBy(card => (card == captain, card.Evaluation.EvaluationScore)))
            .OfType<Character>()];
    }

    // The place with the best candidate. If she is the best for several, the one that would lose most without her.
    static Position.Index MostWanted(Dictionary<Position.Index, List<Candidate>> open)
    {
        var places = StartingMemberPosition.Where(open.ContainsKey).ToList();
        var best = places.MaxBy(position => open[position][0].Score);
        if (best == Position.Index.Starting) return best;
        var star = open[best][0].Character;
        var rivals = places.FindAll(position => position != Position.Index.Starting && open[position].Count > 1 && open[position][0].Character == star);
        return rivals.Count == 0 ? best : rivals.MaxBy(position => open[position][0].Score - open[position][1].Score);
    }

    static List<Character> MakeHasCharactersList(OrderRecommendEnum recommend)
    {
        var pool = Player.Character.Characters.Where(character => character.CharacterMaster is { } card && !card.IsMaterial() && !character.IsInPractice())
            .OrderByDescending(character => GetCutoffEvaluation(character, recommend)).Take(AutoCompositionMaxCharacterNum).ToList();
        pool.AddRange(Player.Team.GetCharactersInOrder().Except(pool));
        return [.. GetElementFilterCharacter(pool, character => character, recommend)];
    }

    static float GetCutoffEvaluation(Character character, OrderRecommendEnum recommend) => character.Evaluation.EvaluationScore
        * (recommend == OrderRecommendEnum.Condition ? CharacterEvaluationCorrector.GetConditionCorrectionOf(character, character.condition) : 1);

    static List<Candidate> GetEvaluatedCharacterList(List<Character> characters, Position.Index position, OrderRecommendEnum recommend)
    {
        bool pitches = Position.IsPositionRelatePitcher(position);
        bool anybody = position == Position.Index.Bench;
        var candidates = characters
            .Where(character => pitches ? character.IsPitcher() : anybody || PlaysInField(character))
            .Select(character => new Candidate(character, character.GetAutoCompositionScore(pitches, position, recommend)))
            // Further pitchers only have the seats that nobody else takes.
            .OrderByDescending(candidate => pitches || IsElementRecommend(recommend) || PlaysInField(candidate.Character))
            .ThenByDescending(candidate => candidate.Score);
        return [.. GetElementFilterCharacter(candidates, candidate => candidate.Character, recommend)];
    }

    static bool PlaysInField(Character character) => !character.IsPitcher() || character.Rarity == RarityEnum.UR;

    static bool IsElementRecommend(OrderRecommendEnum recommend) => recommend >= OrderRecommendEnum.Flower;

    // First those whose practice card is of the element, then those who are of it themselves.
    static IEnumerable<T> GetElementFilterCharacter<T>(IEnumerable<T> source, Func<T, Character> characterOf, OrderRecommendEnum recommend)
    {
        if (!IsElementRecommend(recommend)) return source;
        var element = (Element)(recommend - OrderRecommendEnum.Flower);
        return source.OrderBy(entry => characterOf(entry).GetSuccessDeckCard()?.CardGroups.Contains((int)element + 1) == true ? 0
            : characterOf(entry).CharacterMaster?.Element == element ? 1
            : 2);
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
