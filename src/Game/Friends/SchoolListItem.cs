/*
 * Shows one school as a list row and carries out its buttons. The owner calls SetData and then
 * SetType, which picks the buttons for the list. Reject and remove go through Ask for a
 * confirmation, while approve goes straight to Send; every successful request ends in Tell, whose
 * notice runs OnUpdate once it is answered, so that the owner can refresh.
 */
using R3;
using ListType = Quorvin.Scene.SchoolListController.ListType;

namespace Quorvin.Scene;

/// A sister school, or one that asks to become one.
public sealed class SchoolListItem : Component
{
    [Layout] readonly FriendshipDisplayItems friendshipDisplay = null!;
    [Layout] readonly Button rejectButton = null!, approvalButton = null!, removeButton = null!, trophyRoomButton = null!, practiceMatchButton = null!;
    [Layout] readonly SceneObject trophyRoomDisable = null!;

    Friendship friendSchool = new();

    public Action? OnUpdate { get; set; }

    protected override void OnCreated()
    {
        // The handlers are attached once and read friendSchool at the click, so a row that is
        // given another school acts on the new one.
        rejectButton.OnOneClick(RejectRequest);
        approvalButton.OnOneClick(ApproveRequest);
        removeButton.OnOneClick(RemoveFriendship);
        trophyRoomButton.OnOneClick(() => TrophyScene.ChangeScene(new(friendSchool.id, friendSchool.SchoolNameWithSuffix), SceneOption.Additive));
        practiceMatchButton.OnOneClick(() => PracticeMatchConfigDialog.Open(new() { Friend = friendSchool }));
    }

    public void SetData(Friendship school)
    {
        friendSchool = school;
        friendshipDisplay.Set(friendSchool);
        Object.Active = true;
    }

    public void SetType(ListType type)
    {
        bool sister = type == ListType.SisterSchool;
        rejectButton.Object.Active = approvalButton.Object.Active = !sister;
        removeButton.Object.Active = practiceMatchButton.Object.Active = sister;
        // For a sister school exactly one of the two shows: the button if the school allows
        // exhibition, the disabled mark if not. On the approval list both are hidden.
        trophyRoomButton.Object.Active = sister && friendSchool.exhibitionAllow;
        trophyRoomDisable.Active = sister && !friendSchool.exhibitionAllow;
    }

    public void RejectRequest() => Ask("SisterSchoolRejectConfirmDialogTitle", Localize.I.Get("SisterSchoolRejectConfirmDialogBody"), "Submit",
        FriendshipsTask.Mode.Decline, Localize.I.Get("SisterSchoolRejectResultDialogBody"));

    /// <summary>
    /// Sends without a question, so the title key serves only the result notice. The text is built
    /// at the click, with the words for accepting added first and those for asking around them.
    /// </summary>
    public void ApproveRequest() => Send(friendSchool.id, "SisterSchoolApprovalConfirmDialogTitle", FriendshipsTask.Mode.Approve, SisterWords.Above(
        SisterWords.Above(Localize.I.Get("SisterSchoolApprovalResultDialogBody"), friendSchool, SisterWords.Occasion.Accepts),
        friendSchool, SisterWords.Occasion.Asks));

    public void RemoveFriendship() => Ask("SisterSchoolRemoveConfirmDialogTitle", Localize.I.Get("SisterSchoolRemoveConfirmDialogBody"), "Ok",
        FriendshipsTask.Mode.Delete, Localize.I.Get("SisterSchoolRemoveResultDialogBody"));

    void Ask(string titleKey, string question, string okKey, FriendshipsTask.Mode mode, string result)
    {
        // Copied before the dialog opens, so the answer applies to the school that was asked about
        // even if the row shows another by then.
        ulong school = friendSchool.id;
        Own(OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get(titleKey),
            description = question,
            okButton = new() { text = Localize.I.Get(okKey), color = OkCancelDialog.ButtonColor.Yellow },
        }).Subscribe(yes =>
        {
            if (yes) Send(school, titleKey, mode, result);
        }));
    }

    void Send(ulong school, string titleKey, FriendshipsTask.Mode mode, string result) => NetworkManager.I.Connect(new(new FriendshipsTask(school, mode))
    {
        OnSuccess = () => Tell(titleKey, result),
        OnError = error =>
        {
            // Only approving can meet this case: a full list gets its own notice, and through Tell
            // also runs OnUpdate. Other errors go to the common dialog and don't run it.
            if (mode == FriendshipsTask.Mode.Approve && error.Code == Reason.FullOfSisters)
                Tell("SisterSchoolApprovalNoFoundIdDialogTitle", Localize.I.Get("SisterSchoolFullOfFriend"));
            else NetworkManager.ShowApiErrorDialog(error);
        },
    });

    void Tell(string titleKey, string text)
    {
        // The row may be gone when the response arrives; then neither the notice nor OnUpdate
        // follows. The answer to the notice is ignored, as any answer leads to the update.
        if (this.Alive()) Own(OkCancelDialog.OpenAsObservable(SisterSchoolRequestConfirmDialog.Notice(titleKey, text)).Subscribe(_ => OnUpdate?.Invoke()));
    }
}
