using System.Numerics;

namespace Quorvin.Scene.MyPage;

/// Too many marks would drown each other out: only the first ones are visible, and each one that the
/// player deals with makes room for the next. On the first evening there is only one.
/// Scouting, practice, missions and presents come first and all have room, because the menu marks them, too.
public sealed class HomeMarks : Component
{
    const int InSight = 4;

    /// The most important first. Their features activate them.
    [Layout] readonly SceneObject[] marks = [];

    /// The marks for what the suggestion above the doors says already. It takes their place.
    public SceneObject[] Told
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = [];

    protected override void OnCreated() =>
        WatchObjects(() => marks.Aggregate(FromSecondDay.HasCome ? 1 : 0, (set, mark) => set << 1 | (mark.ActiveInTree ? 1 : 0)), _ => Show());

    void Show()
    {
        int free = FromSecondDay.HasCome ? InSight : Player.Mypage.IsNewcomer ? 0 : 1;     // a text already points at her first match
        if (Told.Length > 0) free--;
        foreach (var mark in marks)
            if (mark.ActiveInTree) mark.Rect.Scale = !Told.Contains(mark) && free-- > 0 ? Vector2.One : Vector2.Zero;
    }
}
