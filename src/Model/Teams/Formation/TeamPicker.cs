/*
 * Builds a whole line-up greedily from the player's cards. Pick makes a picker for a single run,
 * which narrows the cards to a pool, ranks candidates for the nine starting places, then for the
 * bench, and returns the cells. Each choice goes through Take, which adds a cell and strikes
 * incompatible cards from the lists in open, so that the next choice sees only cards that still
 * fit. The field must be finished before the bench, because FillBench refills open and checks the
 * pool against the cells taken so far. No choice is undone.
 */
using Quorvin.Model;
using Quorvin.Model.Enum;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Selects the members of a team with one element one by one, each for the place that needs her most, and then the bench.
sealed class TeamPicker
{
    const int MostLookedAt = 500;

    static readonly Position.Index[] StartingMemberPosition =
    [
        Position.Index.Starting, Position.Index.Catcher, Position.Index.ShortStop, Position.Index.Second, Position.Index.Center,
        Position.Index.Third, Position.Index.First, Position.Index.Right, Position.Index.Left,
    ];

    static readonly Position.Index[] BenchMemberPosition = [Position.Index.Receiver, Position.Index.Closer, Position.Index.Bench];

    /// <summary>
    /// NextJob needs this to be a struct: FirstOrDefault on an empty list then gives a score of 0
    /// instead of null.
    /// </summary>
    readonly record struct Candidate(Character Character, int Score);

    readonly OrderRecommendEnum recommend;
    readonly List<Character> pool;

    /// The candidates for each free place, the best first.
    readonly Dictionary<Position.Index, List<Candidate>> open = [];

    readonly List<TeamCharacter> cells = [];

    TeamPicker(OrderRecommendEnum recommend, bool withUr)
    {
        (this.recommend, pool) = (recommend, Eligible(recommend));
        if (!withUr) pool.RemoveAll(character => character.Rarity == RarityEnum.UR);
    }

    /// Null when a position in the field stays empty.
    public static List<TeamCharacter>? Pick(OrderRecommendEnum recommend, bool withUr)
    {
        var picker = new TeamPicker(recommend, withUr);
        if (!picker.FillField()) return null;
        picker.FillBench();
        var cells = picker.cells;
        while (cells.Count < MyOrder.StartingMemberOrderMax + MyOrder.BenchMemberOrderMax) cells.Add(new() { battingOrder = cells.Count + 1 });
        return cells;
    }

    // False when there is no girl for a position.
    bool FillField()
    {
        foreach (var position in StartingMemberPosition) open[position] = CandidatesFor(position);
        while (open.Count > 0)
        {
            // Checked in each round, because Take can empty a list that began with candidates, and
            // MostWanted reads the first entry of each.
            if (open.Values.Any(candidates => candidates.Count == 0)) return false;
            var position = MostWanted();
            bool pitches = position == Position.Index.Starting;
            // Starting is only the key for ranking; the cell itself gets Pitcher with the Starter
            // role.
            Take(open[position][0].Character, pitches ? Position.Index.Pitcher : position, pitches ? Position.PitcherTurn.Starter : Position.PitcherTurn.None);
            open.Remove(position);
        }
        return true;
    }

    void FillBench()
    {
        // Take prunes only the lists in open, so the pool still holds cards that clash with the
        // starters.
        pool.RemoveAll(character => cells.Exists(cell => !cell.CanCoexistWith(character)));
        foreach (var position in BenchMemberPosition) open[position] = CandidatesFor(position);
        PreferOtherGirls();
        var bench = open[Position.Index.Bench];
        // If a job has no pitchers left, the front girl of the bench list gets the seat instead.
        // That list is the one in open, so Take keeps it current.
        while (NextJob() is { } job && (open[job].Count > 0 ? open[job] : bench) is [var next, ..])
        {
            open.Remove(job);
            Take(next.Character, Position.Index.Bench, next.Character.IsPitcher() ? Position.GetPitcherTurnFromPosition(job) : Position.PitcherTurn.None);
        }
        // With AvailableBench at 2, girls are seated up to place 9 + 3 + 2 = 14, and Pick adds
        // empty cells up to 18.
        int members = MyOrder.StartingMemberOrderMax + LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0);
        while (cells.Count < members && bench.Count > 0) Take(bench[0].Character, Position.Index.Bench, Position.PitcherTurn.None);
    }

    // The last role is for the best closer, unless she is more useful in an earlier one.
    Position.Index? NextJob()
    {
        var jobs = open.Keys.Where(Position.IsPositionRelatePitcher).ToList();
        // On equal scores Closer is filled first, as true sorts above false.
        return jobs.Count == 0 ? null : jobs.MaxBy(job => (open[job].FirstOrDefault().Score, job == Position.Index.Closer));
    }

    void Take(Character character, Position.Index position, Position.PitcherTurn turn)
    {
        // The count is read before the cell is added, so the first pick bats 1st and the picking
        // order becomes the batting order.
        cells.Add(new() { id = character.id, position = (int)position, battingOrder = cells.Count + 1, pitcherTurn = (int)turn });
        var excluded = pool.Where(other => !Character.CanCoexistWith(character, other)).ToHashSet();
        foreach (var candidates in open.Values) candidates.RemoveAll(candidate => excluded.Contains(candidate.Character));
        PreferOtherGirls();
    }

    // Two cards of one girl may be in the same team, but only if there is nobody else.
    void PreferOtherGirls()
    {
        foreach (var candidates in open.Values)
        {
            // Both groups keep their ranking: if girl A is in the team, A2, B, A3, C becomes B, C,
            // A2, A3.
            var again = candidates.FindAll(candidate => cells.Exists(cell => cell.Character!.CharacterProfileId == candidate.Character.CharacterProfileId));
            candidates.RemoveAll(again.Contains);
            candidates.AddRange(again);
        }
    }

    // The place with the best candidate. If she is the best for several, the one with the largest gap to the next candidate.
    Position.Index MostWanted()
    {
        var places = StartingMemberPosition.Where(open.ContainsKey).ToList();
        var best = places.MaxBy(position => open[position][0].Score);
        if (best == Position.Index.Starting) return best;
        var star = open[best][0].Character;
        var rivals = places.FindAll(position => position != Position.Index.Starting && open[position].Count > 1 && open[position][0].Character == star);
        // A star with 900 at Second (next 880) and 850 at ShortStop (next 600) goes to ShortStop,
        // as the gap of 250 beats 20.
        return rivals.Count == 0 ? best : rivals.MaxBy(position => open[position][0].Score - open[position][1].Score);
    }

    static List<Character> Eligible(OrderRecommendEnum recommend)
    {
        var pool = Player.Character.Characters.Where(character => character.CharacterMaster is { } card && !card.IsMaterial() && !character.IsInPractice())
            .OrderByDescending(character => character.Evaluation.EvaluationScore).Take(MostLookedAt).ToList();
        // Added after the limit and the filters, so these girls are considered even if 500 others
        // score higher.
        pool.AddRange(Player.Team.GetCharactersInOrder().Except(pool));
        return [.. ByElement(pool, character => character, recommend)];
    }

    List<Candidate> CandidatesFor(Position.Index position)
    {
        bool pitches = Position.IsPositionRelatePitcher(position);
        bool anybody = position == Position.Index.Bench;
        var candidates = pool
            .Where(character => pitches ? character.IsPitcher() : anybody || PlaysInField(character))
            .Select(character => new Candidate(character, character.GetAutoCompositionScore(pitches, position, recommend)))
            .OrderByDescending(candidate => candidate.Score);
        // The element outranks the score: a matching girl with 700 comes before another with 900.
        // The sort is stable, so scores decide within each group.
        return [.. ByElement(candidates, candidate => candidate.Character, recommend)];
    }

    static bool PlaysInField(Character character) => !character.IsPitcher() || character.Rarity == RarityEnum.UR;

    // First girls whose practice card has the element, then those who have it themselves.
    static IEnumerable<T> ByElement<T>(IEnumerable<T> source, Func<T, Character> characterOf, OrderRecommendEnum recommend)
    {
        // Relies on both enums having the same order: Flower gives element 0 and card group 1, the
        // next value 1 and 2.
        var element = (Element)(recommend - OrderRecommendEnum.Flower);
        return source.OrderBy(entry => characterOf(entry).GetSuccessDeckCard()?.CardGroups.Contains((int)element + 1) == true ? 0
            : characterOf(entry).CharacterMaster?.Element == element ? 1
            : 2);
    }
}
