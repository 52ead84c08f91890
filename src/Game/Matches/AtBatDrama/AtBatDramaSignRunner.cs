namespace Quorvin.Match.AtBatDrama;

using System.Collections;

public sealed class AtBatDramaSignRunner : Component
{
    [Layout] readonly SDCharaMotion sdCharaMotion = null!;

    Animator Animator => Get<Animator>()!;

    public IEnumerator ShowSequence(int characterId, int color)
    {
        Object.Active = true;
        sdCharaMotion.SetImageByCharacterId(characterId, color, isReversibleLR: false);
        yield return LayoutWait.For(Animator, "Run", share: 1);
    }
}
