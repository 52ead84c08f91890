/*
 * Registers the album and the profile notes as places before the first scene; an album path
 * without a girl leads to the top page.
 */
namespace Quorvin;

static class PortalPlaces
{
    /// "album/5" leads to a girl's page.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("album", path =>
        {
            if (path.Girl() is { } id) CharacterPortalDetailScene.ChangeScene(new(id));
            else CharacterPortalTopScene.ChangeScene();
        }));
        Places.Add(new("profilenotes", _ => CharacterProfileNoteScene.ChangeScene()) { Rank = () => CharacterProFileNoteCommon.YouthRankThreshold });
    }
}
