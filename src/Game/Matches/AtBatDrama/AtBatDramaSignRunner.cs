/*
 * Shows one side's runner with a line of words chosen from the match state, and holds the caller's
 * sequence until the "Run" animation has played.
 */
namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;

public sealed class AtBatDramaSignRunner : Component
{
    [Layout] readonly DressedFigure smallFigure = null!;
    [Layout] readonly Text words = null!;

    Animator Animator => Get<Animator>()!;

    public IEnumerator ShowSequence(ICharacter? runner, bool isOwn)
    {
        Object.Active = true;
        smallFigure.SetPlayer(runner, isOwn, turns: false);
        // Full bases come first, whichever side is batting; the outlook is consulted only for a
        // rival runner with a base still open.
        words.Key = Context.AtBat.AfterGameSituation.baseSituation.IsFullBase ? "MatchDuelSignFull" : isOwn ? "MatchDuelSignOwn"
            : new AtBatOutlook().IsCalm ? "MatchDuelSignCalm" : "MatchDuelSignRival";
        yield return LayoutWait.For(Animator, "Run", share: 1);
    }
}
