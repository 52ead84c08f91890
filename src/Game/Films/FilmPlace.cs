/*
 * Registers the movie room as a place before the first scene.
 */
namespace Quorvin;

static class FilmPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("movieroom", _ => MovieRoomScene.ChangeScene()));
}
