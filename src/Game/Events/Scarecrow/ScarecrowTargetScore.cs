namespace Quorvin.Match.Game.NeoUi.Scarecrow;

/// The score to beat, with a flash for each thousand.
public sealed class ScarecrowTargetScore : Component
{
    const int SmallBreakOutUnit = 1000, LargeBreakOutUnit = 10000;

    [Layout] readonly Text targetScore = null!, smallBreakOutScore = null!, largeBreakOutScore = null!;
    [Layout] readonly SceneObject target = null!, completedEffect = null!, completedAnimation = null!, smallBreakOutEffect = null!, largeBreakOutEffect = null!;

    /// A new best score needs one point more than the old one.
    public void SetTargetScore(int score)
    {
        target.Active = score > 0;
        targetScore.Value = $"{score + 1:N0}";
    }

    public void SetCompleted(bool completed, bool celebrate)
    {
        (target.Active, completedEffect.Active) = (!completed, completed);
        if (celebrate) Play(completedAnimation);
    }

    public void ShowBreakOutEffect(int before, int after)
    {
        if (before / LargeBreakOutUnit < after / LargeBreakOutUnit)
        {
            largeBreakOutScore.Value = $"{after / LargeBreakOutUnit * LargeBreakOutUnit:N0}";
            Play(largeBreakOutEffect);
        }
        else if (before / SmallBreakOutUnit < after / SmallBreakOutUnit)
        {
            smallBreakOutScore.Value = $"{after / SmallBreakOutUnit * SmallBreakOutUnit:N0}p";
            Play(smallBreakOutEffect);
        }
    }

    // The effect's animation hides it at the end.
    static void Play(SceneObject effect)
    {
        effect.Active = false;
        effect.Active = true;
    }
}
