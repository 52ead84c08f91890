using Quorvin.Characters;

namespace Quorvin.Scene.OrderFormation.UI;

/// A photo of the girl to whom a note applies, doing what it says.
public sealed class PolicyNoteBromide : Component
{
    public enum BromideType { StaminaBorder, PickUnregisteredPitcher, ForceSafe, Steal }

    [Layout] readonly BromideType bromideType;
    [Layout] readonly SmallFigure figure = null!;
    [Layout] readonly SceneObject emptyObject = null!;

    /// False when the note applies to nobody.
    public bool Show(string motion)
    {
        var member = Choose(this.Draft.EditingOrder.FindAll(cell => cell.Character != null));
        emptyObject.Active = member == null;
        figure.Object.Active = member != null;
        if (member == null) return false;
        string person = PersonIds.Of(member.Character!.CharacterProfileId);
        // Setting a value restarts the animation, so unchanged ones are not set.
        if (figure.Person != person) figure.Person = person;
        if (figure.Motion != motion) figure.Motion = motion;
        return true;
    }

    TeamCharacter? Choose(List<TeamCharacter> members) => bromideType switch
    {
        BromideType.StaminaBorder => members.Where(member => member.pitcherTurn > 0).MinBy(member => member.pitcherTurn),
        BromideType.PickUnregisteredPitcher => members.Find(member => member is { IsBenchMember: true, pitcherTurn: 0 } && member.Character!.IsPitcher()),
        // The reliever may have both roles.
        BromideType.ForceSafe => members.Find(member => member.IsBenchMember && member.PitcherTurn.HasFlag(Position.PitcherTurn.Stopper)),
        _ => members.MinBy(member => member.battingOrder),
    };
}
