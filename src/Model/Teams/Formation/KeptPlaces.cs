using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Gives the members of a team their places in the batting order and on the bench. As many as possible keep theirs.
sealed class KeptPlaces(List<TeamCharacter> now)
{
    const int Places = MyOrder.StartingMemberOrderMax, Third = Places / 3;

    /// <param name="thirdsOf">Who has to bat in each third of the order. Of those that are as good it takes the one that is liked best.</param>
    public List<TeamCharacter> Seat(Contender[] nine, List<Contender> bench, Func<Func<int[], int>, int[]> thirdsOf)
    {
        int[] wished = WishedOrder(nine);
        // The pitcher weighs more than all others, so that she doesn't come before better hitters.
        int[] thirds = thirdsOf(thirds => Enumerable.Range(0, Places).Sum(place => (thirds[ThirdOf(place)] >> place & 1) * (place == 0 ? Places : 1)));
        int[] order = new int[Places];
        foreach (var (i, girls) in thirds.Index())
        {
            var members = Enumerable.Range(0, Places).Where(place => (girls >> place & 1) != 0).ToLookup(place => ThirdOf(place) == i);
            foreach (int place in members[true]) order[place] = wished[place];
            foreach (int place in members[false].OrderDescending()) order[place] = Enumerable.Range(i * Third + 1, Third).Except(order).First();
        }
        return [.. nine.Zip(order, (girl, n) => girl.ToCell(n)), .. Seated(bench)];

        int ThirdOf(int place) => (wished[place] - 1) / Third;
    }

    // Where each has batted, or else who stood where she does now.
    int[] WishedOrder(Contender[] nine)
    {
        int[] order = Array.ConvertAll(nine, girl => now.Find(cell => cell.id == girl.Girl.id && cell.IsStartingMember)?.battingOrder ?? 0);
        for (int place = 0; place < Places; place++)
        {
            if (order[place] != 0) continue;
            int vacant = now.Find(cell => cell.position == place + 1)?.battingOrder ?? 0;
            order[place] = vacant != 0 && !order.Contains(vacant) ? vacant : Enumerable.Range(1, Places).Except(order).First();
        }
        return order;
    }

    IEnumerable<TeamCharacter> Seated(List<Contender> bench)
    {
        var seats = bench.ConvertAll(girl => now.Find(cell => cell.id == girl.Girl.id && cell.IsBenchMember)?.battingOrder ?? 0);
        var free = new Queue<int>(Enumerable.Range(Position.FirstBenchOrder, MyOrder.BenchMemberOrderMax).Except(seats));
        return bench.Zip(seats, (girl, seat) => girl.ToCell(seat != 0 ? seat : free.Dequeue()));
    }
}
