using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// The icon of a class in a tournament: its metal, and a star for each step within it.
public sealed class ClassIcon : Component
{
    [Layout] readonly Image sign = null!;
    [Layout] readonly List<SceneObject> stars = [];

    /// Empty for an unknown class.
    public void SetClass(int classId)
    {
        var row = Master.CompetitionClass.Get(classId);
        Object.Active = row != null;
        if (row != null) SetClass(row);
        else Log.WarningOnce($"[ClassIcon] there is no class {classId}");
    }

    public void SetClass(CompetitionClass row)
    {
        sign.Picture = Picture.Find($"ui/competition/class-{row.iconRank}");
        for (int i = 0; i < stars.Count; i++) stars[i].Active = i < row.iconLevel;
    }
}
