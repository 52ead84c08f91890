/*
 * Registers the "participation" place at start-up, which opens ParticipationScene.
 */
namespace Quorvin;

static class ParticipationPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("participation", _ => ParticipationScene.ChangeScene()));
}
