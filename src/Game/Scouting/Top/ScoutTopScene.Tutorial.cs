using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

// A newcomer scouts for the first time: those who have just played with her come, and all at once.
public sealed partial class ScoutTopScene
{
    const float FirstLook = 1.5f;

    [Layout] readonly SceneObject touchPrevent = null!;

    void BeginTutorial()
    {
        touchPrevent.Active = true;
        var newcomers = TutorialManager.GetScoutCharacters();
        Player.Character.Characters.RemoveAll(girl => newcomers.Exists(newcomer => newcomer.id == girl.id));
        Player.Gacha.Set(TutorialDedicatedData.Get<PlayerGacha>(TutorialDedicatedData.Type.PlayerGacha) ?? new());
        scoutController.ShowScoutContents(Player.Gacha.Data!.gachas, null);
        List<CommentaryData> pages =
        [
            CommentaryData.Picture(2),
            CommentaryData.Words("scout1"), CommentaryData.Words("scout2"), CommentaryData.Words("scout3", setBefore: false),
        ];
        TutorialCommentaryDialog.OpenAsObservableWithDelay(pages, FirstLook)
            .SelectMany(_ => TutorialGuideFingerDialog.OpenAsObservable(new()
            {
                target = scoutController.DrawButton,
                direction = GuideFingerData.Direction.Down,
                fingerScale = new(0.7f, 0.7f, 1),
                removeButtonEventListener = true,
            }))
            .Subscribe(_ => Draw(newcomers));
    }

    static void Draw(List<Character> newcomers)
    {
        Player.Character.Characters.AddRange(newcomers);
        var gacha = Player.Gacha.Data!.gachas.FirstOrDefault();
        GachaResultScene.ChangeScene(new() { characters = newcomers, gacha = gacha, gachaVariation = gacha?.variations.FirstOrDefault(), isTutorial = true });
    }
}
