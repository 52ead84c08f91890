/*
 * Shows the tactics tree alone over a background, without starting its scene. Show stores the
 * player's data before Init, and copies only the "treeView" part of the scene's layout. KeepMoving
 * is separate and does nothing while the world has no tree.
 */
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Scene.TacticsTree;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The tactics board of a school that has unlocked half of it.
static class TacticsBoard
{
    static readonly int[] Open = [21101, 21102, 21201, 21202, 21301, 21401, 21501, 22101, 22102, 22201, 23101, 23102, 23201, 23301, 23501, 24101, 24201, 25101,
        25201, 25301, 25401, 26101];

    public static void Show()
    {
        ServerConstants.Read();
        Player.User.Set(new() { user = new() { youthRank = 9, pieceOfWisdom = 86 } });
        Player.UnlockTactics.Set(new() { unlockTacticNodeIds = [.. Open] });
        var canvas = Layouts.Parse("""<Canvas><Image picture="ui/backgrounds/board" mode="cover" fillsWindow="true" /></Canvas>""").Copy();
        Layouts.Get("Scene/TacticsOpening").Find("treeView")!.Copy<TacticsTreeView>(canvas).Init();
    }

    /// Scrolls from one end to the other and back.
    public static void KeepMoving(World world) => world.Callbacks.Add(() =>
    {
        // The sine keeps the position between 0 and 1, starting at 0.5 at time 0; a full round
        // takes 2π / 0.8, about 7.9 seconds.
        if (world.Scenes.Find<TacticsTreeView>()?.Object.InChildren<ScrollView>() is { } board)
            board.NormalizedPosition = new(0.5f + 0.5f * MathF.Sin((float)world.Time * 0.8f), 0);
    });
}
