namespace Quorvin.Match.Game.Ui;

/// What the rival's team is about, with its level. The texts stand there more than once, for their glow.
public sealed class UITeamSkillListEnemyConceptDetail : Component
{
    [Layout] readonly Text[] titles = null!, levels = null!;

    public void Set(string titleString, int level)
    {
        foreach (var title in titles) title.Value = titleString;
        foreach (var text in levels) text.Value = $"{Localize.I.Get("LEVEL")}{level}";
    }

    /// Plays what is on again, from there.
    public void SetNormalizedTime(float time)
    {
        if (Object.InChildren<Animator>() is { } animator) animator.Play(animator.State, time);
    }
}
