namespace Quorvin.Scene.MyPage;

/// Leads to the fields, and calls the player when something can be done there.
public sealed class DrillButton : Component
{
    [Layout] readonly SceneObject popObject = null!;

    /// A drill can begin or end, or somebody can go to another school or has come back.
    public static bool Calls => Places.FindOpen("drill") != null
        && (Player.Drill.AnyEmptyDrill || Player.Drill.AnyFinishDrill || Player.Participation.Dispatchable || Player.Participation.Greetable);

    protected override void OnCreated() => Watch(() => Player.Drill.IsValid() && Player.Participation.IsValid() && Calls, calls => popObject.Active = calls);
}
