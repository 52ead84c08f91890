using Quorvin.Scene.MyPage;

namespace Quorvin.Scene;

/// The way from home to the festival of the season, until its wins of the day are used up.
public sealed class FestivalPlate : Component, IEndingPlate
{
    [Layout] readonly Text label = null!, note = null!;

    /// Tomorrow there are new ones.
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
