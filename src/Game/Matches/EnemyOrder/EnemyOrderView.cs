using Quorvin.Scene.OrderFormation.UI;
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.Scene.EnemyOrder;

/// Shows a part of another school's line-up.
public abstract class EnemyOrderView : Component, IAttentionModeUpdated
{
    [Layout] readonly List<OrderCharacterIcon> orderCharacterIcons = [];

    /// Rows with more details beside the icons.
    [Layout] readonly List<BulletinBoardElement> bulletinBoardElement = [];

    /// Used when the rows don't mark the captain.
    [Layout] readonly SceneObject? captainIcon;

    /// One member for each icon, in the same order; null leaves the place empty.
    protected abstract IEnumerable<MatchDetailCharacter?> MembersOf(MatchDetailOrder order);

    protected virtual Position.Index PositionOf(MatchDetailCharacter member) => member.Position;

    public void Init(MatchDetailOrder order)
    {
        var members = MembersOf(order).ToList();
        captainIcon?.Active = false;
        foreach (var (i, icon) in orderCharacterIcons.Index())
        {
            var member = members.ElementAtOrDefault(i);
            icon.Object.Active = member != null;
            if (member == null) continue;
            icon.SetEnemy(member);
            if (member.id != order.captainId || captainIcon == null) continue;
            captainIcon.Active = true;
            captainIcon.MoveTo(icon.Object);
        }
        foreach (var (i, row) in bulletinBoardElement.Index())
        {
            var member = members.ElementAtOrDefault(i);
            row.SetCharacter(member);
            if (member != null) row.SetPosition(PositionOf(member));
            row.SetCaptain(order.captainId);
        }
    }

    /// Hides the strength of each player, because it would give away that of the team.
    public void KeepStrengthSecret()
    {
        OnAttentionModeChanged(AttentionParameterMode.Level);
        bulletinBoardElement.ForEach(row => row.KeepStrengthSecret());
    }

    public void Show() => Get<ViewMovingController>()!.Enter();
    public void Hide() => Get<ViewMovingController>()!.Exit();

    public void OnAttentionModeChanged(AttentionParameterMode attentionMode) => orderCharacterIcons.ForEach(icon => icon.SetAttentionMode(attentionMode));
}
