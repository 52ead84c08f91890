/*
 * Opens a whole game with its own school, changes the player's data in memory and shows the drill
 * scene. Enter requests the drills before it changes their fields. Begin starts the recommended
 * drills and then moves the clock, so that they seem to have begun minutes ago.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Network;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The fields with girls who practice on them.
static class PracticeFields
{
    const int Budget = 200_000, Points = 1000, Drinks = 12, DrinkJug = 4;

    /// <param name="level">The level of all fields.</param>
    /// <param name="minutes">How long ago the drills began; 0 for none.</param>
    public static IEnumerator Enter(int level, int minutes)
    {
        // Disposed when the iterator ends, so the endless loop at the bottom keeps the server open
        // for the scene.
        using var server = WholeGame.OpenSchool();
        yield return WholeGame.ComeHome();
        var user = Player.User.User!;
        (user.youthRank, user.clubBudget) = (SharedConstants.I.drill.youthRankLimit, Budget);
        user.skillPoints = new() { small = Points, medium = Points, large = Points };
        Player.Item.AddOrUpdateItem(new() { ItemType = ItemType.Medal, ItemId = DrinkJug, Amount = Drinks });
        yield return NetworkManager.I.RequestSerialAsync(new(new DrillsTask(forceReset: true)));
        Player.Drill.NeedTutorial = false;
        Player.Drill.Data!.drillFields.ForEach(field => field.level = level);
        if (minutes > 0) yield return Begin(minutes);
        DrillScene.ChangeScene();
        while (true) yield return null;
    }

    static IEnumerator Begin(int minutes)
    {
        foreach (var (field, members) in Player.Drill.RecommendCharacters(null))
            yield return NetworkManager.I.RequestSerialAsync(
                new(new DrillStartTask(field, members.ConvertAll(girl => girl.Id), [.. members.Take(2).Select(girl => girl.CharacterProfileId)])));
        // This must follow the starts; moved earlier, the clock would shift their beginning as
        // well.
        World.Current.Clock.Start += TimeSpan.FromMinutes(minutes);
    }
}
