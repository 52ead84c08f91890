namespace Quorvin.Scripts.GameScripts.Scene.Match.MatchResultLog;

public sealed class BatterResultView : LogResultView
{
    protected override string DefaultColumnKey => "RESULT_LOG_SELECT_COLUMN";
}
