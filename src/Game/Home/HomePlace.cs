/*
 * Registers "mypage" before the first scene as a place that opens MyPageScene.
 */
namespace Quorvin;

static class HomePlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("mypage", _ => MyPageScene.ChangeScene(option: SceneOption.ForceClearHistory)));
}
