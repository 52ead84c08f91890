/*
 * Gives a stage its special look from the chapter's layout, with texts, a banner and figures for
 * both sides. Set fills and places everything, starts in the locked look and reports whether the
 * banner was found, so the caller can use the default icon instead. ShowEnemyIcon switches the
 * look afterwards.
 */
using Quorvin.Match;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The icon of an important game: the banner of the opposing school, and its captain.
public sealed class CustomMatchStageIcon : Component
{
    public enum SelectedMode { None, Deselected, Selected }

    [Layout] readonly Image banner = null!;
    [Layout] readonly Text title = null!, school = null!;
    [Layout] readonly SceneObject bossEffect = null!, locked = null!, characters = null!, selected = null!;
    [Layout] readonly List<DressedFigure> allies = [], enemies = [];

    /// False when there is no such picture.
    public bool Set(ChapterLayout.CustomStageSetting setting, Stage stage)
    {
        (title.Value, school.Value) = (stage.titlePrefix, stage.SchoolName);
        banner.Picture = Picture.Find($"ui/parts/rival-{setting.stageIconId}");
        // The offset is added to the current position, so every call moves the icon again. Y is
        // reversed: an offset of (10, 20) moves it by (10, -20).
        Rect.Position += setting.stageIconLocalPosition with { Y = -setting.stageIconLocalPosition.Y };
        Rect.Scale = setting.stageIconLocalScale;
        bossEffect.Active = setting.showBossEffect;
        Show(allies, setting.allySdCharacterId, Uniform.Home, !setting.allySdCharacterHandReverse);
        Show(enemies, setting.enemySdCharacterId, null, !setting.enemySdCharacterHandReverse);
        ShowEnemyIcon(SelectedMode.None);
        return banner.Picture != null;
    }

    static void Show(List<DressedFigure> figures, int cardId, Uniform? uniform, bool turns)
    {
        // An ID without a character leaves the figures unchanged.
        if (Master.Character.Get(cardId) is not { } card) return;
        foreach (var figure in figures) figure.SetCard(card, uniform, turns);
    }

    public void ShowEnemyIcon(SelectedMode mode)
    {
        // None shows the lock without the figures; the other two modes show the figures, and
        // Selected adds its mark.
        locked.Active = mode == SelectedMode.None;
        characters.Active = mode != SelectedMode.None;
        selected.Active = mode == SelectedMode.Selected;
    }
}
