using Quorvin.Scene;

namespace Quorvin;

static class PortalPlaces
{
    /// "album/5" leads to a girl's page. Nobody is lost behind a wrong number.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("album", path =>
        {
            if (path.Int(1) is { } id && Master.CharacterProfile.Get(id)?.IsPlayableByCategory() == true) CharacterPortalDetailScene.ChangeScene(new(id));
            else CharacterPortalTopScene.ChangeScene();
        }));
        Places.Add(new("profilenotes", _ => CharacterProfileNoteScene.ChangeScene()) { IsOpen = () => !CharacterProFileNoteCommon.IsLocked() });
    }
}
