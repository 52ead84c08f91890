namespace Quorvin.Scene;

/// The way to the dream nine, in the half of the month in which they run, until all have been invited.
public sealed class AssortmentOrderPart : Component
{
    [Layout] readonly Text free = null!;

    public static bool InSchedule => TutorialData.GetTutorialFinished() && Player.Mypage.Data?.mypage?.icon.hasAssortmentOrder == true;

    protected override void OnCreated()
    {
        int left = InSchedule ? Player.Mypage.Data!.mypage!.icon.freeWishes : 0;
        Object.Active = left > 0;
        free.Value = Localize.I.Format("AssortmentOrderShort", left);
    }
}
