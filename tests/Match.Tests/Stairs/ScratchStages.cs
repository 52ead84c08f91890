/*
 * Takes pictures of a chapter's list of stages, of the dialog of its next stage and of the list
 * after closing it. Environment variables choose language, chapter and number of cleared stages;
 * nothing is compared.
 */
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

public sealed class ScratchStages
{
    [Fact]
    public void Pictures()
    {
        using var game = TestGame.Ready();
        Localize.I.SetLanguage(Environment.GetEnvironmentVariable("QLANG") ?? "Japanese");
        uint chapter = uint.Parse(Environment.GetEnvironmentVariable("QCH") ?? "1001101");
        int done = int.Parse(Environment.GetEnvironmentVariable("QDONE") ?? "4");
        // With 4 done, stages 1001101101 to 1001101104 are cleared and 1001101105 is only seen,
        // which is the one tapped below. The cast to `object` allows entries of different shapes
        // in one dictionary.
        var stages = Enumerable.Range(1, 10).SelectMany(i => new[] { $"10011011{i:D2}" }).Take(done)
            .ToDictionary(id => id, _ => (object)new { starts = 1, cleared = true, seen = true, mostCheers = 900 });
        stages["1001101201"] = new { starts = 1, cleared = true, seen = true };
        stages[$"10011011{done + 1:D2}"] = new { seen = true };
        game.Become("stair", new { stages, chapters = new[] { "1001101", "1001102" }.ToDictionary(id => id, _ => new { openedAt = 1 }) });
        OrivelleStairTopSceneProxy.ChangeScene(new() { rootViewMode = OrivelleStairTopScene.RootViewMode.Stage, stairArgument = new() { chapterId = chapter } });
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Host.Seconds(2);
        game.Host.SavePicture("/tmp/st1.png");
        game.Tap($"S10011011{done + 1:D2}");
        game.Host.Seconds(2);
        game.Host.SavePicture("/tmp/st2.png");
        Console.WriteLine(DialogManager.FrontDialog?.GetType());
        game.Tap("closeButton");
        game.Host.Seconds(1);
        game.Host.SavePicture("/tmp/st3.png");
    }
}
