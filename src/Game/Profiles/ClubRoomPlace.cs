/*
 * Registers the place "clubroom" at start-up; without an argument, it opens the menu.
 */
namespace Quorvin;

static class ClubRoomPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("clubroom", _ => ClubRoomScene.ChangeScene()));
}
