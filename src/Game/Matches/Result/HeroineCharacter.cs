using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The one or two batters who have brought home most runs.
public sealed class HeroineCharacter : Component
{
    [Layout] readonly CharacterPerformance heroineAlone = null!, heroine1 = null!, heroine2 = null!;

    IEnumerable<CharacterPerformance> Shown => new[] { heroineAlone, heroine1, heroine2 }.Where(card => card.Object.Active);

    public void SetData(RecordCalculator calculator)
    {
        foreach (var card in Shown) card.Object.Active = false;
        switch (calculator.GetHeroineList())
        {
            case [var first, { Hits: > 0 } second, ..]:
                heroine1.SetData(first);
                heroine2.SetData(second);
                break;
            case [var alone, ..]: heroineAlone.SetData(alone); break;
        }
    }

    public bool IsHeroineAnimationEnded() => Shown.All(card => card.IsAnimatorEnded);

    public void SkipShowHeroineAnimation()
    {
        foreach (var card in Shown) card.SkipShowHeroineAnimation();
    }
}
