/*
 * Turns a record and a column into a number or a text. GetValue picks the number, and GetText
 * formats it for cells. The invariant culture keeps the decimal point the same in every language.
 * A new column needs a case in GetValue, or it counts as 0, and one in GetText if the plain number
 * isn't enough.
 */
using System.Globalization;
using Quorvin.Match.Data;

namespace Quorvin.Match.Records;

/// The values of a record by column, in the formats that baseball uses: .333, 1.000, 2 1/3.
public static class RecordColumns
{
    /// <summary>
    /// The key contains the name of the enum member: Era gives MatchRecordsEraWords. Renaming a
    /// member therefore changes its key.
    /// </summary>
    extension(ResultLogColumnType column)
    {
        /// The text key for the full name of the column.
        public string Words => $"MatchRecords{column}Words";
    }

    public static string GetText(this RecordCalculator.Record record, ResultLogColumnType column)
    {
        // Innings don't use this number as text: 2 1/3 innings have the value 7, in outs, but are
        // written from InningsOnMound.
        double value = record.GetValue(column);
        // The format .000 leaves out a leading zero, so 0.3333 becomes .333 and 1 becomes 1.000.
        // Era and Rc round halves away from zero, so 1.125 becomes 1.13, and an infinite or
        // undefined value becomes a dash.
        return column switch
        {
            ResultLogColumnType.InningsPitched => record.InningsOnMound,
            ResultLogColumnType.BattingAverage or ResultLogColumnType.Ops => Math.Round(value, 3).ToString(".000", CultureInfo.InvariantCulture),
            ResultLogColumnType.Era or ResultLogColumnType.Rc => double.IsFinite(value)
                // Adding 0.0 turns a negative zero into a positive one.
                ? (Math.Round(value, 2, MidpointRounding.AwayFromZero) + 0.0).ToString("F2", CultureInfo.InvariantCulture) : "-",
            _ => value.ToString(CultureInfo.InvariantCulture),
        };
    }

    /// The value by which the column is sorted. Innings are counted in outs.
    public static double GetValue(this RecordCalculator.Record record, ResultLogColumnType column) => column switch
    {
        ResultLogColumnType.InningsPitched => record.Outs,
        ResultLogColumnType.TotalBattersFaced => record.TotalBattersFaced,
        ResultLogColumnType.HitsAllowed => record.HitsAllowed,
        ResultLogColumnType.HomeRunsAllowed => record.HomeRunsAllowed,
        ResultLogColumnType.Strikeouts => record.Strikeouts,
        ResultLogColumnType.BasesOnBalls => record.BasesOnBalls,
        ResultLogColumnType.EarnedRuns => record.EarnedRun,
        ResultLogColumnType.RunsAllowed => record.RunsAllowed,
        ResultLogColumnType.Era => record.ERA,
        ResultLogColumnType.BattingOrder => record.TeamCharacter?.battingOrder ?? 0,
        ResultLogColumnType.PlateAppearances => record.PlateAppearances,
        ResultLogColumnType.TotalBases => record.TotalBases,
        ResultLogColumnType.Hits => record.Hits,
        ResultLogColumnType.HomeRun => record.HomeRun,
        ResultLogColumnType.Rbi => record.Rbi,
        ResultLogColumnType.Ops => record.Ops,
        ResultLogColumnType.BattingAverage => record.BattingAverage,
        ResultLogColumnType.FourBall => record.FourBall,
        ResultLogColumnType.Rc => record.RC,
        ResultLogColumnType.BaseSteal => record.BaseSteal,
        ResultLogColumnType.Character => record.TeamCharacter?.Character?.ProfileMaster?.priority ?? 0,
        _ => 0,
    };
}
