namespace Quorvin.Scene.Drill;

/// All who practise on a field.
public sealed class DrillCharacterListView : DrillPanel
{
    [Layout] readonly DrillCharacterRow members = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Back);

    public override void Back() => Exit(turnOff: true);

    public void Show(Model.Drill drill)
    {
        Enter();
        members.Show([.. drill.DrillCharacters], drill.BuddyProfileIds);
    }
}
