using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// Players of other schools who practise here. The answer is the one who comes along in a story; others are seen off.
public sealed class SuccessVisitorDialog : DialogBase<SuccessVisitorDialog, Unit, Visitor>
{
    [Layout] readonly SceneObject visitorOrigin = null!, visitors = null!, noParticipation = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show() => Renew();

    // Sister schools first, and those who have learned nothing yet.
    void Renew()
    {
        visitors.DestroyChildren();
        var all = Player.Visitor.Data?.visitors ?? [];
        noParticipation.Active = all.Count == 0;
        foreach (var visitor in all.OrderBy(visitor => visitor.user?.Category != Friendship.FriendCategory.Friend).ThenBy(visitor => visitor.practice?.learnableSkillId != null).ThenBy(visitor => visitor.practice?.returnAt))
            visitorOrigin.Copy<ParticipationItem>(visitors).Show(visitor, () => Close(visitor), () => SendOff(visitor));
    }

    void SendOff(Visitor visitor) => OkCancelDialog.ShowSimpleDialog(Localize.I.Get("SuccessPracticeParticipationSendOffTitle"), Localize.I.Get("SuccessPracticeParticipationSendOff"))
        .Where(yes => yes).Subscribe(_ => NetworkManager.I.Connect(new(new VisitorSendOffTask(visitor.user!.id, visitor.userCharacter!.id)) { OnSuccess = Renew }));
}
