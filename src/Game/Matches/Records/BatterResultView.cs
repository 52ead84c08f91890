namespace Quorvin.Match.Records;

/// The sums of the batters in the latest matches.
public sealed class BatterResultView : LogResultView
{
    protected override string DefaultColumnKey => "RESULT_LOG_SELECT_COLUMN";
}
