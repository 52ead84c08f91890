
namespace Quorvin.Scene;

[TipsTag("common")]
[SceneManifest("MyPage", ClearHistory = true)]
public sealed class MyPageScene : SceneBase<MyPageScene, MyPageScene.Argument>
{
    /// Given only by the tutorial.
    public sealed class Argument;
}
