namespace Quorvin.Scene;

/// The way to the dream nine, in the half of the month in which they run, until all have been invited.
public sealed class AssortmentOrderPart : Component
{
    public static bool InSchedule => TutorialData.GetTutorialFinished() && Player.Mypage.Data?.mypage?.icon.hasAssortmentOrder == true;

    protected override void OnCreated() => Object.Active = InSchedule && Player.Mypage.Data!.mypage!.icon.freeWishes > 0;
}
