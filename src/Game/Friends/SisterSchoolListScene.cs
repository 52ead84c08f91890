/*
 * Shows the player's own school number and crest, lists sister schools and incoming requests, and
 * searches for a school by its number. OnCreated wires the controls; SceneStart fills in the
 * player's data and calls ListInit, which asks the server for the friendships and fills both lists
 * from one reply. A change in either list or a joint acceptance runs ListInit again, so the lists
 * follow the server instead of being edited here. A school that is found goes to
 * SisterSchoolRequestConfirmDialog, which sends the request.
 */
using System.Globalization;
using R3;

namespace Quorvin.Scene;

/// The sister schools, the requests of others, and a search for schools.
[TipsTag("common")]
[SceneManifest("SisterSchoolList", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class SisterSchoolListScene : SceneBase<SisterSchoolListScene>
{
    public enum ErrorCode { NotFound = 40000, FullOfFriend, CannotBeFriendsWithYourself, CannotSearchYourself }

    const int Sisters = 0, Requests = 1;

    /// <summary>
    /// Built from the enum by number (40000 to 40003), so a new ErrorCode member joins the list by
    /// itself.
    /// </summary>
    static readonly List<Reason> HandlingErrorCodes = [.. Enum.GetValues<ErrorCode>().Select(code => (Reason)code)];

    [Layout] readonly TabController tabs = null!;
    [Layout] readonly CountPopupBalloon approvalCount = null!;
    [Layout] readonly SchoolListController sisterSchool = null!, approvalSchool = null!;
    [Layout] readonly Text userId = null!, ownSchool = null!;
    [Layout] readonly Image ownCrest = null!;
    [Layout] readonly Button idCopy = null!, idSearch = null!, acceptAll = null!;
    [Layout] readonly SceneObject idSearchOff = null!;
    [Layout] readonly TextInput inputId = null!;

    /// Incoming requests that can be accepted, as far as there is room.
    List<Friendship> welcome = [];

    protected override void OnCreated()
    {
        acceptAll.OnOneClick(AcceptAll);
        inputId.SoundWhenPressed();
        Own(inputId.Changes.Subscribe(_ => ShowSearch()));
        // Enter on an empty field is ignored, in line with the search button, which is hidden
        // then.
        Own(inputId.Submits.Where(_ => inputId is { ByEnter: true, Value: not "" }).Subscribe(_ => Search()));
        idSearch.OnOneClick(Search);
        idCopy.OnOneClick(CopyNumber);
        ShowSearch();
    }

    protected override void SceneStart()
    {
        var user = Player.User.User!;
        // Grouped for reading only: 1234567 appears as 1,234,567, while CopyNumber writes the
        // plain digits.
        userId.Value = user.id.ToString("#,0", CultureInfo.InvariantCulture);
        ownSchool.Value = user.FullSchoolName;
        ownCrest.Picture = Crests.Of(user.schoolName);
        // Accepting a request moves a school from one list to the other, so a change in either one
        // reloads both.
        sisterSchool.OnChange = approvalSchool.OnChange = () => ListInit();
        sisterSchool.MaxCount = SharedConstants.I.friend.maxCount;
        approvalSchool.MaxCount = SharedConstants.I.friend.requestLimit;
        ListInit(arrives: true);
    }

    /// <param name="arrives">The player has just opened the screen: without any sister schools, it starts with the requests.</param>
    void ListInit(bool arrives = false)
    {
        var task = new FriendshipsTask();
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // The reply can arrive after the scene is gone, or without a list; then nothing is
                // touched.
                if (!this.Alive() || task.Result?.friends is not { } schools) return;
                var sisters = schools.FindAll(school => school.Category == Friendship.FriendCategory.Friend);
                sisterSchool.Set(sisters);
                var asking = schools.FindAll(school => school.Category == Friendship.FriendCategory.Requested);
                approvalSchool.Set(asking);
                // Only as many requests as there are free places: with a maximum of 30 and 28
                // sisters, the first two of five. When no place is left, Take gets zero or less
                // and yields an empty list.
                welcome = [.. asking.Take(SharedConstants.I.friend.maxCount - sisters.Count)];
                acceptAll.Object.Active = welcome.Count > 1;
                approvalCount.Count = task.Result.RequestedCount;
                if (arrives && sisters.Count == 0 && task.Result.RequestedCount > 0) tabs.SetTab(Requests);
            },
            OnError = error => Explain(error, ErrorCode.FullOfFriend, "SisterSchoolFullOfFriend"),
        });
    }

    void AcceptAll()
    {
        // One approval per welcome school, sent together in a single connection, so the note below
        // can count them all at once.
        List<ApiTask> answers = [.. welcome.Select(school => new FriendshipsTask(school.id, FriendshipsTask.Mode.Approve))];
        NetworkManager.I.Connect(new(answers)
        {
            OnSuccess = () =>
            {
                PassingNote.Show(Localize.I.Format("SisterSchoolAccepted", answers.Count));
                tabs.SetTab(Sisters);
                ListInit();
            },
        });
    }

    /// <summary>
    /// Exactly one of the two is active: the button when there is text, its dark counterpart when
    /// there is none.
    /// </summary>
    void ShowSearch() => (idSearch.Object.Active, idSearchOff.Active) = (inputId.Value != "", inputId.Value == "");

    void CopyNumber()
    {
        // No separators here, because Search accepts nothing but digits and a pasted number has to
        // pass.
        Clipboard.Write(Player.User.User!.id.ToString(CultureInfo.InvariantCulture));
        Tell("IdCopyButtonTitle", "IdCopyButtonBody");
    }

    void Search()
    {
        // An unreadable number can't belong to a school.
        if (!ulong.TryParse(inputId.Value, NumberStyles.None, CultureInfo.InvariantCulture, out ulong id))
        {
            // NumberStyles.None lets only digits through, so "1,234" and "-5" end here, as does a
            // number too large for ulong. No request is sent.
            Tell("SisterSchoolApprovalNoFoundIdDialogTitle", "SisterSchoolApprovalNoFoundIdDialogBody");
            return;
        }
        var task = new UserSearchTask(id);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => SisterSchoolRequestConfirmDialog.Open(task.Result!),
            OnError = error => Explain(error, ErrorCode.NotFound, "SisterSchoolApprovalNoFoundIdDialogBody"),
        });
    }

    static void Explain(ErrorResponse error, ErrorCode own, string bodyKey)
    {
        // A reply without an inner error gives null, which equals no code, and so takes the
        // general dialog.
        if (error.error?.code == (int)own) Tell("SisterSchoolApprovalNoFoundIdDialogTitle", bodyKey);
        else NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
    }

    static void Tell(string titleKey, string bodyKey) => OkCancelDialog.Open(SisterSchoolRequestConfirmDialog.Notice(titleKey, Localize.I.Get(bodyKey)));
}
