namespace Quorvin.Match.Animation.NeoStage;

/// Shows a girl whose power turns the game.
public sealed class TideBreakAnimationController : StageSetAnimationController
{
    [Layout] readonly Image character = null!;
    [Layout] readonly Text title = null!, summary = null!;

    public void SetTideBreak(TideBreaker breaker) => (title.Value, summary.Value, character.Picture) = (breaker.Title, breaker.Words, breaker.Picture);
}
