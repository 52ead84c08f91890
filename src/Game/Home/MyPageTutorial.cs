using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// A newcomer's first look at home: a few words, and a finger that points to the scouts.
public sealed class MyPageTutorial : Component
{
    const float FirstLook = 1.5f;

    [Layout] readonly SceneObject gameButtonScout = null!;
    [Layout] readonly MypageCharacterBackImage backImage = null!;

    public void PartBBeforeScout()
    {
        TutorialManager.I.SeedUser();
        if (TutorialManager.GetBackgroundCharacter() is { } girl) backImage.Init([girl]);
        TutorialScene.SetOrderPartB();
        TutorialCommentaryDialog.OpenAsObservableWithDelay([CommentaryData.Words("home1")], FirstLook).Subscribe(_ => PointToScouts());
    }

    void PointToScouts() => TutorialGuideFingerDialog.OpenAsObservable(new()
    {
        target = gameButtonScout,
        words = "home2",
        direction = GuideFingerData.Direction.Down,
        fingerScale = new(0.7f, 0.7f, 1),
        requireOriginObjectOff = true,
        removeButtonEventListener = true,
    }).Subscribe(_ => ScoutTopScene.ChangeScene());
}
