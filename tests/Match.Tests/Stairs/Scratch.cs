/*
 * Takes pictures of the stair dialogs in both languages, to be looked at by a person; nothing is
 * compared. The test prepares a save, walks through the dialogs in the order in which a player
 * would open them and stores each picture under `/tmp`. It fails only if a step throws or a screen
 * doesn't come.
 */
using Quorvin.Dialog;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

public sealed class Scratch
{
    [Theory, InlineData("Japanese"), InlineData("English")]
    public void Notices(string language)
    {
        using var game = TestGame.Ready();
        Localize.I.SetLanguage(language);
        // Twenty stages of two chapters and one more are cleared, and 1001201101 has an empty
        // entry. The cast to `object` lets that entry stand beside the others, although its shape
        // differs. Chapter 1001201 opened a moment ago and is listed as new, which the unlock
        // notice below needs.
        game.Become("stair", new
        {
            stages = Enumerable.Range(1, 10).SelectMany(i => new[] { $"10011011{i:D2}", $"10011021{i:D2}" }).Append("1001101201")
                .ToDictionary(id => id, _ => (object)new { starts = 1, cleared = true, seen = true, mostCheers = 900 }).Append(new("1001201101", new { })).ToDictionary(),
            chapters = new[] { "1001101", "1001102", "1001201", "2000001" }.ToDictionary(id => id, id => new { openedAt = id == "1001201" ? TimeManager.ClientTimeStamp - 100 : 1 }),
            newChapters = new[] { 1001201 },
        });
        game.Become("user", new { youthRank = 4 });
        OrivelleStairTopSceneProxy.ChangeScene();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Until(() => game.Shows<StairChapterUnlockNotificationDialog>());
        // The waits before the pictures let the dialogs finish moving in.
        game.Host.Seconds(0.6f);
        game.Host.SavePicture($"/tmp/notice-{language}.png");
        game.Tap("closeButton");
        game.Host.Seconds(0.6f);
        game.Tap("buttonBonusListOn");
        game.Until(() => game.Shows<StairMatchChapterBonusListDialog>());
        game.Host.Seconds(0.6f);
        game.Host.SavePicture($"/tmp/bonus-{language}.png");
        game.Tap("closeButton");
        game.Host.Seconds(0.6f);
        game.Tap("characterChapterSelectButton");
        game.Until(() => game.Shows<StairCharacterChapterSelectDialog>());
        game.Host.Seconds(1.6f);
        game.Host.SavePicture($"/tmp/girls-{language}.png");
        game.Tap("characterSelectItem");
        game.Host.Seconds(1.6f);
        game.Host.SavePicture($"/tmp/hers-{language}.png");
        game.Tap("closeButton");
        game.Host.Seconds(0.6f);
        StairClearStarDialog.Open(new(ClearStarFlags.ChapterCleared | ClearStarFlags.ChapterCompleted));
        game.Host.Seconds(2.2f);
        game.Host.SavePicture($"/tmp/stars-{language}.png");
    }
}
