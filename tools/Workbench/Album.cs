using System.Collections;
using Quorvin.Engine;
using Quorvin.Scene;
using Quorvin.Scene.CharacterPortalDetail;
using Quorvin.Scene.CharacterPortalTop;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The album of a new school with its own server.
static class Album
{
    const double SwipeTime = 0.25;

    /// <param name="profileId">The girl whose page to open; 0 for all girls, -1 for the notes about them.</param>
    public static IEnumerator Enter(int profileId)
    {
        using var server = WholeGame.OpenSchool();
        yield return WholeGame.ComeHome();
        if (profileId < 0) CharacterProfileNoteScene.ChangeScene();
        else if (profileId == 0) CharacterPortalTopScene.ChangeScene();
        else CharacterPortalDetailScene.ChangeScene(new(profileId));
        while (true) yield return null;
    }

    /// Swipes from girl to girl as fast as possible.
    public static void KeepSwiping(World world)
    {
        double next = 0;
        world.Callbacks.Add(() =>
        {
            if (world.Time < next) return;
            next = world.Time + SwipeTime;
            world.Scenes.Find<CharacterDetailSwipeController>()?.SetPage(1);
            world.Scenes.Find<CharacterSelectList>()?.AutoSelecting(2);
        });
    }
}
