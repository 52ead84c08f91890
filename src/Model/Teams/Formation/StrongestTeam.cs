using Quorvin.Model;
using Quorvin.Model.Enum;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Finds the strongest nine, including their bench and bonuses. The result doesn't depend on the current
/// line-up, except that among equally strong ones, the one with the fewest changes is chosen.
sealed class StrongestTeam
{
    const int Places = MyOrder.StartingMemberOrderMax;

    /// The number of teams that are developed in parallel, which also finds combinations of two changes that don't help separately.
    const int Followed = 3;

    /// A girl who is replaced and goes to the bench still adds a part of her strength.
    const float LostByLeaving = 0.6f;

    const int Never = -1_000_000;

    /// A preference for girls with a common element, for a part of the batting order or for all of it.
    static readonly int[] HelpsOfElement = [40, 400];

    static readonly Position.Index[] Field =
    [
        Position.Index.Starting, Position.Index.Catcher, Position.Index.First, Position.Index.Second, Position.Index.Third,
        Position.Index.ShortStop, Position.Index.Left, Position.Index.Center, Position.Index.Right,
    ];

    readonly List<Character> cards;
    readonly List<TeamCharacter> now;
    readonly bool withForm;
    readonly GroupBonuses bonuses = new();
    readonly BattingOrder battingOrder;
    readonly BenchPicker benchPicker;

    /// The candidates for each position, by card and with the strongest first.
    readonly Contender?[][] at;
    readonly Contender[][] ranked;

    /// The current girl in each position. Null if she can no longer play there.
    readonly Contender?[] standing;

    /// The cards that are incompatible with each card, including itself.
    readonly int[][] excluded;

    /// What each card adds regardless of its place.
    readonly int[] circles;

    readonly List<ITeamMember> team = [];

    /// <param name="Worth">The team's strength, then the number of unchanged places.</param>
    /// <param name="Rank">The rank that they reach with their bench.</param>
    /// <param name="Wished">The rank for which the bench was chosen.</param>
    /// <param name="Room">How much the bonuses could still rise with another girl.</param>
    sealed record Nine(Contender[] Girls, (int Strength, int Standing) Worth, int Rank, int Wished, int Room);

    /// <param name="staying">Girls who have to be in the team, at least on the bench.</param>
    public StrongestTeam(List<TeamCharacter> now, int[] staying, Customs customs, bool withForm)
    {
        (this.now, this.withForm) = (now, withForm);
        battingOrder = new(bonuses);
        cards = Player.Character.Trainable;
        int[] girls = [.. cards.Select(card => card.CharacterProfileId)];
        excluded = [.. cards.Select((girl, card) => cards.Index()
            .Where(other => girls[card] == girls[other.Index] || !Character.CanCoexistUrWith(girl, other.Item))
            .Select(other => other.Index).ToArray())];
        circles = [.. cards.Select(girl => Player.BuddyAchievement.BuddyAchievementOrder.GetSkillEvaluation([girl.CharacterProfileId]))];
        at = Array.ConvertAll(Field, place => cards.Select((girl, card) =>
            (place == Position.Index.Starting ? girl.IsPitcher() : girl.IsFielder()) ? new Contender(card, girl, place) : null).ToArray());
        ranked = Array.ConvertAll(at, girls => girls.OfType<Contender>().OrderByDescending(girl => girl.Strength).ToArray());
        standing = [.. at.Select((girls, place) => now.Find(cell => cell.position == place + 1) is { id: var id }
            ? Array.Find(girls, girl => girl?.Girl.id == id) : null)];
        benchPicker = new(cards, excluded, now, staying, circles, customs, bonuses);
    }

    /// Null when there is nobody for a position.
    public List<TeamCharacter>? Find()
    {
        List<Contender[]> beginnings = [.. Beginnings().OfType<Contender[]>()];
        if (beginnings.Count == 0) return null;
        if (!standing.Contains(null)) beginnings.Add(standing!);
        var (nine, wished) = BestFrom(beginnings);
        var bench = benchPicker.Behind(nine, wished);
        int[] batters = battingOrder.Of(nine, bonuses.RankOf([.. nine, .. bench]));
        return [.. batters.Select((girl, turn) => nine[girl].ToCell(turn + 1)), .. Seated(bench)];
    }

    /// Puts the starters of the current line-up into their best batting order. This changes the list that was passed to the constructor.
    public void Reorder()
    {
        if (standing.Contains(null)) return;
        int[] batters = battingOrder.Of(standing!, bonuses.RankOf([.. now.Where(cell => cell.id != 0)]));
        foreach (var cell in now.Where(cell => cell.IsStartingMember)) cell.battingOrder = Array.IndexOf(batters, cell.position - 1) + 1;
        now.Sort((one, other) => one.battingOrder.CompareTo(other.battingOrder));
    }

    // The girls on the bench keep their seats.
    IEnumerable<TeamCharacter> Seated(List<Contender> bench)
    {
        var seats = bench.ConvertAll(girl => now.Find(cell => cell.id == girl.Girl.id && cell.IsBenchMember)?.battingOrder ?? 0);
        var free = new Queue<int>(Enumerable.Range(Position.FirstBenchOrder, MyOrder.BenchMemberOrderMax).Except(seats));
        return bench.Zip(seats, (girl, seat) => girl.ToCell(seat != 0 ? seat : free.Dequeue()));
    }

    IEnumerable<Contender[]?> Beginnings()
    {
        yield return BestByPlaces(_ => 0);
        foreach (var element in (Element[])[Element.Flower, Element.Butterfly, Element.Wind, Element.Moon])
            foreach (int help in HelpsOfElement) yield return BestByPlaces(girl => girl.Element == element ? help : 0);
    }

    /// The best assignment of girls to positions, without bonuses.
    /// <param name="help">An additional value for each girl.</param>
    Contender[]? BestByPlaces(Func<Contender, int> help)
    {
        var refused = new HashSet<int>();
        while (true)
        {
            // Only the best card of each girl, if she is among the first candidates for any position.
            var best = Array.ConvertAll(ranked,
                choice => choice.Where(girl => !refused.Contains(girl.Card)).OrderByDescending(Worth).DistinctBy(girl => girl.Profile)
                .Take(Places).ToDictionary(girl => girl.Profile));
            var girls = best.SelectMany(choice => choice.Keys).Distinct();
            var chosen = BestPlaces.Fill(girls, Places, girl => Array.ConvertAll(best, choice => choice.TryGetValue(girl, out var card) ? Worth(card) : Never));
            if (chosen == null || !chosen.Zip(best).All(place => place.Second.ContainsKey(place.First))) return null;
            Contender[] nine = [.. chosen.Zip(best, (girl, choice) => choice[girl])];
            var weaker = Array.Find(nine, girl => Array.Exists(nine,
                other => other != girl && other.Strength >= girl.Strength && excluded[girl.Card].Contains(other.Card)));
            if (weaker == null) return nine;
            refused.Add(weaker.Card);
        }

        float Worth(Contender girl) => girl.Strength + (withForm ? girl.Form : 0) + help(girl);
    }

    /// Continues to change the team as long as that helps.
    (Contender[] Girls, int Wished) BestFrom(List<Contender[]> beginnings)
    {
        var seen = new HashSet<string>();
        Nine? best = null;
        Nine[] choice = Strongest(beginnings);
        while (choice.Length > 0 && (best == null || choice[0].Worth.CompareTo(best.Worth) > 0))
        {
            best = choice[0];
            // Weaker teams have to make up for the difference.
            choice = Strongest(choice.SelectMany(nine => Changes(nine.Girls, nine.Room - (best.Worth.Strength - nine.Worth.Strength))));
        }
        return (best!.Girls, best.Wished);

        Nine[] Strongest(IEnumerable<Contender[]> nines) => [.. nines.Where(IsNew).Select(nine => Look(nine))
            .OrderByDescending(nine => nine.Worth).Take(Followed)
            .Select(WithBetterRank).OrderByDescending(nine => nine.Worth)];

        bool IsNew(Contender[] nine) => seen.Add(string.Concat(nine.Select(girl => (char)girl.Card)));
    }

    /// A girl takes a position, and the previous one moves to the next position or leaves. Changes that cost too much are skipped.
    IEnumerable<Contender[]> Changes(Contender[] nine, int room)
    {
        int[] gains = new int[Places];      // indexed by the new place of the girl who is replaced
        for (int place = 0; place < Places; place++)
        {
            var leaving = nine[place];
            // A closer may be stronger in another role.
            int least = place == 0 ? Math.Max(0, -room) - leaving.Strength / 2 : -(int)(room / LostByLeaving);
            for (int next = 0; next < Places; next++) gains[next] = next == place ? 0 : (at[next][leaving.Card]?.Strength ?? Never) - nine[next].Strength;
            int most = gains.Max();
            foreach (var girl in ranked[place])
            {
                int gain = girl.Strength - leaving.Strength;
                if (gain + most < least) break;
                if (Array.Exists(nine, other => other.Card == girl.Card)) continue;
                for (int next = 0; next < Places; next++)
                {
                    if (gain + gains[next] < least) continue;
                    var changed = With(nine, place, girl, next);
                    if (!Array.Exists(changed, other => other != girl && excluded[girl.Card].Contains(other.Card))) yield return changed;
                }
            }
            for (int from = 0; from < Places; from++)
            {
                if (from == place || at[place][nine[from].Card] is not { } girl) continue;
                for (int next = 0; next < Places; next++)
                {
                    var last = nine[next];
                    if (next == from || at[from][last.Card] is not { } moved
                        || girl.Strength - leaving.Strength + gains[next] + moved.Strength - nine[from].Strength < least) continue;
                    var changed = With(nine, place, girl, next);
                    changed[from] = moved;
                    yield return changed;
                }
            }
        }
    }

    Contender[] With(Contender[] nine, int place, Contender girl, int next)
    {
        var changed = (Contender[])nine.Clone();
        changed[next] = at[next][nine[place].Card]!;
        changed[place] = girl;
        return changed;
    }

    // A higher rank can be worth more than the strength of other girls on the bench.
    Nine WithBetterRank(Nine nine) => Look(nine.Girls, nine.Rank + 1) is var other && other.Worth.CompareTo(nine.Worth) > 0 ? other : nine;

    Nine Look(Contender[] nine, int wished = 0)
    {
        var bench = benchPicker.Behind(nine, wished);
        team.Clear();
        team.AddRange(nine);
        team.AddRange(bench);
        int rank = bonuses.RankOf(team);
        int earned = bonuses.PointsOf(team, nine, bench, rank) + battingOrder.PointsOf(nine, rank);
        int strength = nine.Sum(girl => girl.Strength) + BenchPicker.StrengthOf(bench)
            + earned + team.Sum(girl => circles[((Contender)girl).Card]);
        if (withForm) strength += (int)MathF.Round(nine.Sum(girl => girl.Form));
        return new(nine, (strength, nine.Zip(standing).Count(place => place.First == place.Second)), rank, wished, bonuses.RoomFor(rank, earned));
    }
}
