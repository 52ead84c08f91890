namespace Quorvin.Match.Records;

/// The sums of the pitchers in the latest matches.
public sealed class PitcherResultView : LogResultView
{
    protected override string DefaultColumnKey => "RESULT_LOG_SELECT_COLUMN_PITCHER";

    protected override bool CheckCharacter(Character character) => character.IsPitcher();
}
