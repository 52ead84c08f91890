namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// One turn at bat. The runs batted in are shown beside it as a sum.
public sealed class RecordResult : Component
{
    [Layout] readonly Text? indexOfAtBat;
    [Layout] readonly ResultMark resultOfAtBat = null!;

    public void Set(int number, IUsableAtBat? atBat)
    {
        indexOfAtBat?.Value = $"{number}";
        resultOfAtBat.Show(atBat);
    }
}
