namespace Quorvin.Scene.MyPage;

/// Leads to the practice grounds, and announces when a drill is over, when no girl is practicing, or when one has come back from another school.
public sealed class DrillButton : Component
{
    [Layout] readonly SceneObject popObject = null!;

    static bool SomebodyWaits => Places.FindOpen("drill") != null && Player.Drill.IsValid() && Player.Participation.IsValid()
        && (Player.Drill.CallsPlayer || Player.Participation.Greetable);

    protected override void OnCreated() => Watch(() => SomebodyWaits, waits => popObject.Active = waits);
}
