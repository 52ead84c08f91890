/*
 * Presents a school and, after confirmation, asks the server to send it a friendship request. Show
 * stores the school in target, the confirm button hands it to Request, and Request reports the
 * outcome in a separate OkCancelDialog. Notice builds those one-button messages and also serves
 * SisterSchoolListScene.
 */
namespace Quorvin.Dialog;

/// Shows the school that was found, and asks whether to send it a request.
public sealed class SisterSchoolRequestConfirmDialog : DialogBase<SisterSchoolRequestConfirmDialog, Friendship>
{
    /// <summary>
    /// The numbers are compared with the server's error code, so they must keep their values.
    /// </summary>
    public enum ErrorCode { FullOfFriend = 40001, FullOfRequest = 40006, AlreadyFriend = 260003 }

    [Layout] readonly FriendshipDisplayItems friendshipDisplay = null!;
    [Layout] readonly Text words = null!;
    [Layout] readonly Button confirm = null!, cancel = null!;

    Friendship target = new();

    protected override void OnCreated()
    {
        cancel.OnOneClick(Close);
        confirm.OnOneClick(() =>
        {
            // Closing first is possible because Request is static and gets the school as an
            // argument; its callbacks need nothing from this dialog.
            Close();
            Request(target);
        });
    }

    public override void Show(Friendship school)
    {
        target = school;
        friendshipDisplay.Set(school);
        // A school without lines leaves the text empty, so words from an earlier school don't
        // remain.
        words.Value = SisterWords.Of(school, SisterWords.Occasion.Asks) ?? "";
    }

    static void Request(Friendship school) => NetworkManager.I.Connect(new(new FriendshipsTask(school.id, FriendshipsTask.Mode.Request))
    {
        OnSuccess = () => OkCancelDialog.Open(Notice("SisterSchoolRequestResultDialogTitle",
            SisterWords.Above(Localize.I.Get("SisterSchoolRequestResultDialogBody"), school, SisterWords.Occasion.Accepts))),
        OnError = error =>
        {
            // A missing code or one not listed gives null, which leads to the general error dialog
            // below.
            string? key = (ErrorCode?)error.error?.code switch
            {
                ErrorCode.FullOfFriend => "SisterSchoolFullOfFriendRequest",
                ErrorCode.FullOfRequest => "SisterSchoolFullOfRequest",
                ErrorCode.AlreadyFriend => "SisterSchoolAlreadyFriendBody",
                _ => null,
            };
            if (key == null) NetworkManager.ShowApiErrorDialog(error);
            else OkCancelDialog.Open(Notice("SisterSchoolApprovalNoFoundIdDialogTitle", Localize.I.Get(key)));
        },
    });

    /// A message with a single button.
    public static OkCancelDialog.Argument Notice(string titleKey, string text) => new()
    {
        title = Localize.I.Get(titleKey),
        description = text,
        okButton = OkCancelDialog.ButtonParameter.Ok(),
        cancelButton = null,
    };
}
