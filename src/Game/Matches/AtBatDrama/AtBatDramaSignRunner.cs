namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Model;

public sealed class AtBatDramaSignRunner : Component
{
    [Layout] readonly DressedFigure smallFigure = null!;

    Animator Animator => Get<Animator>()!;

    public IEnumerator ShowSequence(ICharacter? runner, bool isOwn)
    {
        Object.Active = true;
        smallFigure.SetPlayer(runner, isOwn, turns: false);
        yield return LayoutWait.For(Animator, "Run", share: 1);
    }
}
