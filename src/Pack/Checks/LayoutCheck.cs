namespace Quorvin.Pack;

/// Reads every layout like the game.
static class LayoutCheck
{
    public static IEnumerable<Job> Jobs(LayoutFiles layouts) =>
        layouts.All.Select(file => layouts.Job($"layout {file}", file, faults => faults.Add(Layouts.Check(LayoutFiles.NameOf(file)))));
}
