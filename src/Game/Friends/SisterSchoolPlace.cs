/*
 * Registers the place "sisterschool" before the first scene, so that visiting it opens
 * SisterSchoolListScene.
 */
namespace Quorvin;

static class SisterSchoolPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("sisterschool", _ => SisterSchoolListScene.ChangeScene()));
}
