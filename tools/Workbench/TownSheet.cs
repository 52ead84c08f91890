using System.Collections;
using Quorvin.Engine;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The town of a new school with its own server.
static class TownSheet
{
    /// <param name="place">"14 41" opens the classroom at 41 minutes past the hour; 0 shows the map.</param>
    public static IEnumerator Enter(string place)
    {
        int[] numbers = Array.ConvertAll(place.Split(' '), int.Parse);
        var clock = World.Current.Clock;
        if (numbers.Length > 1) clock.Start += TimeSpan.FromMinutes(numbers[1] - clock.GetUtcNow().Minute);
        using var server = WholeGame.OpenSchool();
        yield return WholeGame.ComeHome();
        TownMapScene.ChangeScene(new() { Spot = TownMapSpotLibrary.GetById(numbers[0]) });
        while (true) yield return null;
    }
}
