namespace Quorvin.Scene;

/// The button to the dream nine. It is visible in their half of the month, until all have been invited.
public sealed class AssortmentOrderPart : Component
{
    [Layout] readonly Text free = null!;

    public static bool InSchedule => TutorialData.GetTutorialFinished() && Player.Mypage.Data?.mypage?.icon.hasAssortmentOrder == true;

    /// How many girls can still be invited.
    public static int Left => InSchedule ? Player.Mypage.Data!.mypage!.icon.freeWishes : 0;

    protected override void OnCreated()
    {
        Object.Active = Left > 0;
        free.Value = Localize.I.Format("AssortmentOrderShort", Left);
    }
}
