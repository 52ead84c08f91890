namespace Quorvin.Scene.Drill;

/// All girls who practice on a field.
public sealed class DrillCharacterListView : DrillPanel
{
    [Layout] readonly DrillCharacterRow members = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Back);

    public override void Back() => Exit(turnOff: true);

    /// Without a pair, the level of the first two girls is shown.
    public void Show(Model.Drill drill)
    {
        Enter();
        List<ICharacter> girls = [.. drill.DrillCharacters];
        members.Show(girls, drill.BuddyProfileIds is { Count: > 0 } pair ? pair
            : Player.User.CanPlayBuddy && girls.Count > 1 ? [.. girls.Take(2).Select(girl => girl.CharacterProfileId)] : []);
    }
}
