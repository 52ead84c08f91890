/*
 * Takes pictures of skipping a stage with tickets, in both languages, from the ticket counter over
 * the confirmation to the result; nothing is compared. The controls are put on a panel of their
 * own above the stair scene, with data fetched beforehand, and then operated by taps like in the
 * game.
 */
using Quorvin.Dialog;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

public sealed class Scratch2
{
    [Theory, InlineData("Japanese"), InlineData("English")]
    public void Skips(string language)
    {
        using var game = TestGame.Ready();
        Localize.I.SetLanguage(language);
        game.Become("stair", new
        {
            stages = Enumerable.Range(1, 10).SelectMany(i => new[] { $"10011011{i:D2}", $"10011021{i:D2}" }).Append("1001101201")
                .ToDictionary(id => id, _ => (object)new { starts = 1, cleared = true, seen = true, mostCheers = 900 }).Append(new("1001201101", new { })).ToDictionary(),
            chapters = new[] { "1001101", "1001102", "1001201", "2000001" }.ToDictionary(id => id, id => new { openedAt = 1, cheers = 0 }),
        });
        game.Become("user", new { youthRank = 4, youthPoint = 100 });
        game.Send(new ItemsTask());
        OrivelleStairTopSceneProxy.ChangeScene();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        // The task has to be sent first, because its `ChapterDetail` is read right afterwards.
        // Index 9 is the tenth stage, which is cleared in the save above.
        var detail = new StairChapterDetailTask(1001101);
        game.Send(detail);
        var stage = detail.ChapterDetail!.stages[9];
        var canvas = game.Host.World.Scenes.Find<OrivelleStairTopScene>()!.Canvas!;
        var panel = Layouts.Parse("""<Shape at="872,92" size="384x604" radius="18" fill="gradient.panel"><Object name="controls" use="Stairs/SkipControls" at="20,280" /></Shape>""").Copy(canvas.Object);
        var controls = panel.Find("controls")!.Get<StairStageSkipController>()!;
        // Tells the controls where they belong. The details just fetched go along as a cache for
        // the chapter.
        var way = new OrivelleStairTopScene.Argument { stairArgument = new() { chapterId = 1001101 }, apiCache = new() { chapterDetailCaches = { [1001101] = detail.ChapterDetail } } };
        controls.Show(new(stage, detail.ChapterDetail.skipFreeTicket!, null, way));
        game.Host.Seconds(0.5f);
        game.Host.SavePicture($"/tmp/skip0-{language}.png");
        // The count is set to 3 directly, then the button is tapped three times with a pause after
        // each, so that the picture shows a larger number.
        controls.UseTicketCount = 3;
        for (int i = 0; i < 3; i++) { game.Tap("plusButton"); game.Host.Seconds(0.6f); }
        game.Host.SavePicture($"/tmp/skip1-{language}.png");
        game.Tap("submitButton");
        game.Until(() => game.Shows<StairStageDetailOverlaySkipConfirmDialog>());
        game.Host.Seconds(0.5f);
        game.Host.SavePicture($"/tmp/skip2-{language}.png");
        game.Tap("submitButton");
        game.Until(() => game.Shows<StairStageDetailOverlaySkipResultDialog>());
        game.Host.Seconds(0.5f);
        // The result moves on by itself, so it is taken four times: about 0.5, 1.5, 2.5 and 6.5
        // seconds after it has appeared. The two back actions then lead out of it for the last
        // picture.
        game.Host.SavePicture($"/tmp/skip3-{language}.png");
        game.Host.Seconds(1f);
        game.Host.SavePicture($"/tmp/skip4-{language}.png");
        game.Host.Seconds(1f);
        game.Host.SavePicture($"/tmp/skip5-{language}.png");
        game.Host.Seconds(4f);
        game.Host.SavePicture($"/tmp/skip6-{language}.png");
        BackActionManager.I.BackAction();
        game.Host.Seconds(1f);
        BackActionManager.I.BackAction();
        game.Host.Seconds(1f);
        game.Host.SavePicture($"/tmp/skip7-{language}.png");
    }
}
