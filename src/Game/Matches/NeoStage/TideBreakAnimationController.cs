namespace Quorvin.Match.Animation.NeoStage;

/// Somebody turns the game.
public sealed class TideBreakAnimationController : StageSetAnimationController
{
    [Layout] readonly Image character = null!;
    [Layout] readonly Text title = null!, summary = null!;

    public void SetTideBreak(int characterId, bool own)
    {
        if (TideBreaker.Find(characterId, own) is { } breaker)
            (title.Value, summary.Value, character.Picture) = (breaker.Title, breaker.Words, breaker.Picture);
        else Log.Error("No table knows this turn of the tide");
    }
}
