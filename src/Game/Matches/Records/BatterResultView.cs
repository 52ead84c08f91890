namespace Quorvin.Match.Records;

/// The batters, in the log of the newest matches.
public sealed class BatterResultView : LogResultView
{
    protected override string DefaultColumnKey => "RESULT_LOG_SELECT_COLUMN";
}
