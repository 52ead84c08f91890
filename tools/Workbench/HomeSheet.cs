/*
 * Opens the home screen with an entry for each listed mode, and with rank 1 also with event plates
 * whose texts are filled in by hand. Enter comes home once, adds the missing places and then opens
 * the home screen again, so that it is built with them.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The home screen with everything that can be there on one day.
static class HomeSheet
{
    static readonly string[] Modes = ["ranking", "league", "competition", "drill", "success", "adventure", "townmap", "story", "broadcast", "memorialphoto"];

    /// <param name="rank">The rank from which modes without a place are unlocked. The school has rank 1.</param>
    public static IEnumerator Enter(int rank)
    {
        // Lives as long as this sequence does. The endless loop at the end keeps it from being
        // disposed while the screen is shown.
        using var server = WholeGame.OpenSchool();
        yield return WholeGame.ComeHome();
        // Modes that already have a place keep it with their own rank; the added ones do nothing
        // when chosen.
        foreach (string mode in Modes.Where(mode => Places.Find(mode) == null)) Places.Add(new(mode, _ => { }) { Rank = () => rank });
        MyPageScene.ChangeScene();
        yield return WholeGame.ComeHome();
        if (rank == 1) ShowEvents(World.Current.Scenes.Find<MyPageScene>()!.Object);
        while (true) yield return null;
    }

    static void ShowEvents(SceneObject home)
    {
        foreach (string plate in (string[])["adventure", "rankingButton", "competitionButton", "collecting"]) home.Find(plate)!.Active = true;
        var (start, collecting) = (new DateTime(2024, 9, 1, 4, 0, 0), home.Find("collecting")!);
        home.Find("adventure")!.Find("note")!.Get<Text>()!.Value = Localize.I.Format("OrivelleAdventureMyPageSchedule", start, start.AddDays(28));
        home.Find("rankingButton")!.Find("label")!.Get<Text>()!.Value = Localize.I.Get("MenuRanking");
        collecting.Rect.Height = 94;
        collecting.Find("schedule")!.Get<Text>()!.Value = Localize.I.Format("EventUntil", start.AddDays(7));
        collecting.Find("note")!.Get<Text>()!.Value = Localize.I.Format("CollectingMobilisationNextRewardFormat", 250);
        collecting.Find("progress")!.Get<Gauge>()!.Value = 0.75f;
    }
}
