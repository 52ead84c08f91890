using System.Collections;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The album of a new school, with a server of its own.
static class Album
{
    /// <param name="profileId">Whose page it is; 0 for all girls, -1 for the notes about them.</param>
    public static IEnumerator Enter(int profileId)
    {
        using var server = WebHost.Start(new(DataFolder.Of("server")) { Clock = World.Current.Clock });
        Announcement.UpdateDisplaySkip();
        LocalGame.StartReady(server, whole: false);
        yield return WholeGame.ComeHome();
        if (profileId < 0) CharacterProfileNoteScene.ChangeScene();
        else if (profileId == 0) CharacterPortalTopScene.ChangeScene();
        else CharacterPortalDetailScene.ChangeScene(new(profileId));
        while (true) yield return null;
    }
}
