namespace Quorvin.Scene.MyPage;

/// How far the school has come on its way to the national title.
public sealed class YearRoad : Component
{
    [Layout] readonly Shape[] steps = null!; // one for each chapter up to the title

    public void Show()
    {
        int won = Player.Mypage.Data?.mypage?.goal is not { kind: Triumph.Kind.Chapter } next ? steps.Length
            : Master.OrivelleStairsChapter.Count(chapter => !chapter.IsFestival && chapter.id < next.number);
        for (int i = 0; i < steps.Length; i++) steps[i].Fill = Theme.Colour(i < won ? "accent.500" : "ink.navyDeep");
    }
}
