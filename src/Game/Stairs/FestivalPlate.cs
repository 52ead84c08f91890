using Quorvin.Scene.MyPage;

namespace Quorvin.Scene;

/// The plate at home that leads to the season's festival, until its daily victories are used up.
public sealed class FestivalPlate : Component, IEndingPlate
{
    [Layout] readonly Text label = null!, note = null!;

    /// The daily victories are renewed tomorrow.
    public DateTime EndAt => TimeManager.BeginningOfLogicalDay(TimeManager.Now).AddDays(1);

    public void Show()
    {
        var festival = Player.Mypage.Data?.mypage?.icon.festival;
        Object.Active = festival != null;
        if (festival == null || Master.OrivelleStairsChapter.Get(festival.chapterId) is not { } chapter) return;
        Get<Door>()!.Place = StairPlaces.PathTo(chapter);
        label.Value = chapter.title;
        note.Value = Localize.I.Format("HomeFestival", festival.winsLeft);
    }
}
