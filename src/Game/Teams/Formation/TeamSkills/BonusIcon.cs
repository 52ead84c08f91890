/*
 * Reports itself through Looked when it is clicked, hovered or focused, so mouse and focus
 * navigation share one path. The listener can read Bonus, which Show sets.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.OrderFormation.UI;

/// One of the eight bonuses. Pointing at it or focusing it shows its details.
public sealed class BonusIcon : Component, IPointerHover
{
    [Layout] readonly TeamSkillThumbnail thumbnail = null!;
    [Layout] readonly SceneObject marked = null!;

    public TeamSkillBonusRow? Bonus { get; private set; }
    public Action<BonusIcon>? Looked { get; set; }

    public bool Marked { set => marked.Active = value; }

    protected override void OnCreated()
    {
        Get<Button>()!.OnClick(Look);
        // Losing focus is ignored.
        Watch(() => World.Focus.Current == Get<Button>(), focused => { if (focused) Look(); });
    }

    public void OnEntered(PointerEvent e) => Look();

    /// <summary>
    /// Leaving does nothing, so the last details stay visible.
    /// </summary>
    public void OnLeft(PointerEvent e) { }

    public void Show(TeamSkillBonusRow bonus)
    {
        Bonus = bonus;
        thumbnail.Set(bonus);
    }

    void Look() => Looked?.Invoke(this);
}
