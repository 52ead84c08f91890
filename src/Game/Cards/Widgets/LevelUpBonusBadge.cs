/*
 * Cycles through a list of bonuses: Show starts at the first, and OnFrame moves on once the
 * animation has played through.
 */
namespace Quorvin.GUI;

/// Shows the bonuses of a material card one after another, each for one cycle of the animation.
public sealed class LevelUpBonusBadge : Component
{
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Text label = null!;

    List<LevelupBonusEnum> bonuses = [];

    public int Index { get; private set; }
    public int Count => bonuses.Count;
    public Animator Animator => field ??= Get<Animator>()!;

    public void Show(List<LevelupBonusEnum> bonusList)
    {
        (bonuses, Object.Active) = (bonusList, false);
        // An empty list leaves the badge hidden, as Tell needs a valid index.
        if (Count > 0) Tell(0);
    }

    protected override void OnFrame()
    {
        // Wraps around: with three bonuses, 2 is followed by 0, and a single bonus repeats.
        if (Animator.NormalizedTime >= 1) Tell((Index + 1) % Count);
    }

    void Tell(int index)
    {
        Index = index;
        plate.Fill = Theme.Color(bonuses[index] switch
        {
            LevelupBonusEnum.Exp => "success.fill",
            LevelupBonusEnum.Excess => "danger.fill",
            _ => "sky.700",
        });
        // The key contains the enum name, for example LevelUpBonusExp, so renaming a value needs a
        // matching text.
        label.Value = Localize.I.Get($"LevelUpBonus{bonuses[index]}");
        Object.Active = Animator.Enabled = true;
        Animator.Play("Show");
    }
}
