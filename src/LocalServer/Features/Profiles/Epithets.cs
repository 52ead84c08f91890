namespace Quorvin.LocalServer;

/// The titles that the school has earned or received as rewards.
sealed class Epithets : Feature
{
    public Epithets() => Get("/epithets", c => new EpithetResponse { epithetIds = [.. Owned(c).Order()] });

    // Events are counted all the time, but titles are added only on request.
    public static List<int> Owned(Call c)
    {
        var book = new MissionBook(c);
        foreach (var goal in c.Content.Table<EpithetGoal>())
            if (book.Reached(goal.Counter, goal.target) >= goal.number) c.Save.Epithets.Add(goal.id);
        return c.Save.Epithets.ids;
    }
}
