/*
 * Registers the place "musicroom" before the first scene; entering it opens MusicRoomScene.
 */
namespace Quorvin;

static class MusicPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("musicroom", _ => MusicRoomScene.ChangeScene()));
}
