using System.Numerics;

namespace Quorvin.Scene.MyPage;

/// Where everything calls, nothing does: only the first marks are seen, and each that is dealt with makes room for the next. The first
/// evening has enough with one.
public sealed class HomeMarks : Component
{
    const int InSight = 3;

    /// The best first. Their own features switch them on and off.
    [Layout] readonly SceneObject[] marks = [];

    protected override void OnCreated() =>
        WatchObjects(() => marks.Aggregate(FromSecondDay.HasCome ? 1 : 0, (set, mark) => set << 1 | (mark.ActiveInTree ? 1 : 0)), _ => Show());

    void Show()
    {
        int free = FromSecondDay.HasCome ? InSight : Player.Mypage.IsNewcomer ? 0 : 1;     // her first match calls with words
        foreach (var mark in marks)
            if (mark.ActiveInTree) mark.Rect.Scale = free-- > 0 ? Vector2.One : Vector2.Zero;
    }
}
