using Quorvin.Match.Data;

namespace Quorvin.Match.Records;

/// Decides which matches count for the list of records, and which cards are listed.
public class RecordFilterState
{
    static readonly FilterSetting.MatchType[] Kinds =
        [FilterSetting.MatchType.Main, FilterSetting.MatchType.Event, FilterSetting.MatchType.League, FilterSetting.MatchType.Ranking];

    /// The strength of the opponents, including both ends.
    public int LowerGradeValue { get; set; }
    public int UpperGradeValue { get; set; }

    /// Only cards with more appearances than this are listed.
    public int OverThanNum { get; set; }
    public bool CheckOverThan { get; set; }
    public bool IsPitcher { get; set; }

    public FilterSetting Setting { get; set; } = new();
    public MatchResultStore? ResultStore { get; set; }

    /// Null if the card isn't listed.
    public RecordCalculator.Record? GetRecord(Character target)
    {
        if (target.CharacterMaster is not { } master || !Setting.GetRarityState(target.Rarity) || !Setting.GetElementState(master.Element)) return null;
        var sum = GetSumRecord(target);
        int appearances = IsPitcher ? sum.FullPitchedInningCount : sum.PlateAppearances + sum.SacrificeFly;
        return sum.TeamCharacter != null && appearances > (CheckOverThan ? Math.Max(0, OverThanNum) : 0) ? sum : null;
    }

    public virtual RecordCalculator.Record GetSumRecord(Character target) => MatchResultStore.CharacterRecordSum(target, Matches());

    public int GetMatchResultCount() => Matches().Count();

    public string GetHeaderText() => Localize.I.Get(Setting.IsRarityAndElementAllOn() ? "MatchResultLogFilterAll" : "CharaSortFilter");

    IEnumerable<MatchResultStore.ResultData> Matches() =>
        (ResultStore?.GetRangeResults(LowerGradeValue, UpperGradeValue) ?? [])
            .Where(result => Kinds.Any(kind => Setting.GetMatchTypeState(kind) && result.IsMatchType(kind)));
}
