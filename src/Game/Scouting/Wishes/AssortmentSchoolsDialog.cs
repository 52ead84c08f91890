using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Dialog;

/// Other schools with their dream nines. Answers with the one whose nine the player wants to invite from.
public sealed class AssortmentSchoolsDialog : DialogBase<AssortmentSchoolsDialog, List<FriendshipOrder>, FriendshipOrder?>
{
    List<FriendshipOrder> schools = [];

    [Layout] readonly ScrollListPool schoolList = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => Close(null));
        schoolList.OnShow += (index, row) => row.Get<SisterSchoolOrderPart>()!.SetSisterSchool(schools[index], Close);
    }

    public override void Show(List<FriendshipOrder> argument)
    {
        schools = argument;
        schoolList.SetItemCount(schools.Count);
    }
}
