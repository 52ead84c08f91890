using Quorvin.Tutorial;

namespace Quorvin.Scene;

// A new player's first scouting: the girls who have just played with her join, all at once.
public sealed partial class ScoutTopScene
{
    const float FirstLook = 1.5f, FingerSize = 0.7f;

    [Layout] readonly SceneObject touchPrevent = null!;

    /// Hidden because the result is certain here.
    [Layout] readonly SceneObject[] notInTutorial = [];

    void BeginTutorial()
    {
        touchPrevent.Active = true;
        foreach (var part in notInTutorial) part.Active = false;
        TutorialManager.I.SeedUser();       // the seed is derived from her name
        var newcomers = TutorialManager.GetScoutCharacters();
        Player.Character.Characters.RemoveAll(girl => newcomers.Exists(newcomer => newcomer.id == girl.id));
        Player.Gacha.Set(TutorialDedicatedData.Get<PlayerGacha>(TutorialDedicatedData.Type.PlayerGacha) ?? new());
        scoutController.ShowScoutContents(Player.Gacha.Data!.gachas, null);
        After(FirstLook, () => Run(GuidedTap.On(new()
        {
            target = scoutController.DrawButton, words = "scoutFirst1", direction = GuideFingerData.Direction.Down, fingerScale = new(FingerSize),
            announcer = CommentaryPosition.Middle, isBright = true,
        }, () => Draw(newcomers))));
    }

    static void Draw(List<Character> newcomers)
    {
        Player.Character.Characters.AddRange(newcomers);
        var gacha = Player.Gacha.Data!.gachas.FirstOrDefault();
        GachaResultScene.ChangeScene(new() { characters = newcomers, gacha = gacha, gachaVariation = gacha?.variations.FirstOrDefault(), isTutorial = true });
    }
}
