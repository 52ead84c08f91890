using Quorvin.Match;

namespace Quorvin.Scene.Stair;

/// The icon of a game that matters more than others: the banner of the rival's school, and its captain.
public sealed class CustomMatchStageIcon : Component
{
    public enum SelectedMode { None, Deselected, Selected }

    const int AllySide = 1, EnemySide = 2;

    [Layout] readonly Image banner = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly SceneObject bossEffect = null!, locked = null!, characters = null!, selected = null!;
    [Layout] readonly List<SDCharaMotion> allies = [], enemies = [];

    /// False when nobody has drawn it.
    public bool Set(ChapterLayout.CustomStageSetting setting, string name)
    {
        title.Value = name;
        banner.Picture = Picture.Find($"ui/parts/rival-{setting.stageIconId}");
        Rect.Position += setting.stageIconLocalPosition with { Y = -setting.stageIconLocalPosition.Y };
        Rect.Scale = setting.stageIconLocalScale;
        bossEffect.Active = setting.showBossEffect;
        foreach (var ally in allies) ally.SetImageByCharacterId(setting.allySdCharacterId, AllySide, !setting.allySdCharacterHandReverse);
        foreach (var enemy in enemies) enemy.SetImageByCharacterId(setting.enemySdCharacterId, EnemySide, !setting.enemySdCharacterHandReverse);
        ShowEnemyIcon(SelectedMode.None);
        return banner.Picture != null;
    }

    public void ShowEnemyIcon(SelectedMode mode)
    {
        locked.Active = mode == SelectedMode.None;
        characters.Active = mode != SelectedMode.None;
        selected.Active = mode == SelectedMode.Selected;
    }
}
