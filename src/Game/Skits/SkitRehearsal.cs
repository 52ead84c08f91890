namespace Quorvin.Skit;

/// Plays skits to their end without a window, once for each combination of answers.
public sealed class SkitRehearsal(TestHost host)
{
    const int MostFrames = 20_000;

    readonly SkitController player = CreatePlayer();

    /// Created in front of all other objects.
    public static SkitController CreatePlayer() =>
        Layouts.Parse("""<Canvas overlay="true"><SkitController use="Skit/Player" /></Canvas>""").Copy().InChildren<SkitController>()!;

    /// The skit files in the content, by the names under which the game loads them.
    public static IEnumerable<string> Skits => ContentFiles.List("story/skits").Select(Path.GetFileNameWithoutExtension).OfType<string>()
        .Where(file => file.StartsWith("skit") && !file.EndsWith(".en"));

    /// Returns the number of possible paths. Throws when one never ends.
    public int Play(string file)
    {
        var ways = new Ways();
        do PlayOnce(file, ways);
        while (ways.Next());
        return ways.Count;
    }

    void PlayOnce(string file, Ways ways)
    {
        player.PlaySkit(file);
        for (int frame = 0; player.Object.Active; frame++)
        {
            if (frame == MostFrames) throw new TimeoutException($"{file} does not end");
            if (player.Answers is > 0 and var count)
            {
                host.Key(Key.Digit1 + ways.Answer(count) - 1);
                host.Until(() => player.Answers == 0);
            }
            else host.Key(Key.Space);
        }
    }
}
