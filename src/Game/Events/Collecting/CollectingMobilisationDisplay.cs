using Quorvin.Scene.MyPage;

namespace Quorvin.Scene;

/// The progress that all schools have made together in the search, shown at home. It has no mark:
/// the rewards arrive automatically, and it disappears when all are unlocked.
public sealed class CollectingMobilisationDisplay : Component, IEndingPlate
{
    [Layout] readonly Gauge progress = null!;
    [Layout] readonly Text note = null!, schedule = null!;
    [Layout] readonly GiftableObjectIconWithObtainingRoute thing = null!;
    [Layout] readonly float heightWithProgress, heightWithout;

    public DateTime EndAt => Player.CollectingMobilisation.Current is { ChapterInHolding: true } current ? current.ChapterEndAt : DateTime.MaxValue;

    public void Show()
    {
        var current = Player.CollectingMobilisation.Current;
        Object.Active = current is { IsComplete: false };
        if (current == null) return;
        thing.Set(current.itemType, current.itemId, isActiveLackAnimation: false);
        schedule.Object.Active = current.ChapterInHolding;
        schedule.Value = EventEnd.Until(current.ChapterEndAt);
        progress.Object.Active = current.ChapterInHolding;
        Rect.Size = Rect.Size with { Y = current.ChapterInHolding ? heightWithProgress : heightWithout };
        progress.Value = current.Share;
        note.Value = current.ChapterInHolding ? current.NextGoal : Localize.I.Get("CollectingMobilisationOver");
    }
}
