/*
 * Keeps one icon for each PositionUnit under the parent object and checks it against the draft on
 * every frame. Changes to the line-up therefore show up without any notice to this component.
 */
using Quorvin.Adventure;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene.OrivelleAdventure.Order.UI;

/// Shows which helper plays in each position that no companion fills.
public sealed class AdventureOrderDefaultCharacterIcons : Component
{
    readonly Dictionary<PositionUnit, CharacterListItem> icons = [];

    [Layout] readonly SceneObject iconTemplate = null!;

    protected override void OnCreated()
    {
        foreach (var unit in Object.Parent!.AllInChildren<PositionUnit>(inactive: true))
        {
            var icon = icons[unit] = iconTemplate.Copy<CharacterListItem>(unit.Object);
            icon.Object.Active = false;
            icon.Object.SiblingIndex = unit.Object.Find("positionMark")!.SiblingIndex;
        }
    }

    protected override void OnFrame()
    {
        foreach (var (unit, icon) in icons)
        {
            // The starter's unit counts as Pitcher, whatever its own position says. A unit with a
            // batting order above 0 is matched by that number instead: 3 finds the cell that bats
            // third.
            var position = unit.CorrespondPitcherTurn == Position.PitcherTurn.Starter ? Position.Index.Pitcher : unit.CorrespondPosition;
            var cell = this.Draft.EditingOrder.Find(cell => unit.CorrespondBattingOrder > 0
                ? cell.battingOrder == unit.CorrespondBattingOrder
                : cell.Position == position);
            // Id 0 marks a cell without a companion. Bench cells get no helper.
            var helper = cell is { id: 0, IsBenchMember: false } ? AdventureManager.I.DefaultOrder.Find(person => person.position == cell.position) : null;
            icon.Object.Active = helper != null;
            // An icon that already shows the right helper is left alone, as this runs on every
            // frame.
            if (helper == null || icon.Model?.CharacterId == helper.characterId) continue;
            icon.SetCharacter(helper.CreatDummy(), skinOn: true);
            icon.HidePosition();
        }
    }
}
