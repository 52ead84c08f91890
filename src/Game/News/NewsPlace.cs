/*
 * Registers the places for announcements, broadcasts and comics before the first scene; from the
 * title, announcements open without the content for logged-in players and don't ask for
 * MyPageScene on closing.
 */
namespace Quorvin;

static class NewsPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("announcement", path => AnnouncementScene.ChangeScene(
            new() { showAfterAuthContent = !path.IsCurrentTitle, isNextSceneMyPage = !path.IsCurrentTitle, announcementId = path.Int(1) })));
        Places.Add(new("broadcast", _ => BroadcasterScene.ChangeScene()) { AskedAtHome = () => [new BroadcastsTask()] });
        Places.Add(new("comics", _ => OneFrameCartoonListScene.ChangeScene()));
    }
}
