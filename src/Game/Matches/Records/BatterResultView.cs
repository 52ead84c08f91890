namespace Quorvin.Scripts.GameScripts.Scene.Match.MatchResultLog;

/// The batters, in the log of the newest matches.
public sealed class BatterResultView : LogResultView
{
    protected override string DefaultColumnKey => "RESULT_LOG_SELECT_COLUMN";
}
