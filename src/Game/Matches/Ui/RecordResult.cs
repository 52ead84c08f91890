namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using SkiaSharp;

/// One turn at bat with the runs that it brought. Those that she doesn't get credit for are grey.
public sealed class RecordResult : Component
{
    [Layout] readonly Text? indexOfAtBat;
    [Layout] readonly ResultMark resultOfAtBat = null!;
    [Layout] readonly Shape resultOfPointFrame = null!;
    [Layout] readonly Text resultOfPoint = null!;

    public void Set(int number, IUsableAtBat? atBat)
    {
        indexOfAtBat?.Value = $"{number}";
        resultOfAtBat.Show(atBat);
        int runs = atBat?.Point() ?? 0;
        resultOfPointFrame.Object.Active = runs > 0;
        if (runs == 0) return;
        resultOfPoint.Value = $"{runs}";
        resultOfPointFrame.Colour = atBat!.IsRbiAble() ? SKColors.White : new(128, 128, 128);
    }
}
