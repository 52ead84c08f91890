using System.Collections;

namespace Quorvin.Scene.Participation;

/// The schools that a girl can visit: sister schools, and others that accept guests.
public sealed class FriendSelectView : Component
{
    public enum Tab { Normal, Sister }

    const string TitleKey = "ParticipationFriendSelect";

    [Layout] readonly ToggleButton sisterTab = null!, normalTab = null!;
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly SceneObject emptyText = null!;
    [Layout] readonly ScrollListPool scrollListPool = null!;

    List<Friendship>? friends;
    List<Friendship> showFriends = [];

    public Action<Friendship>? CloseEvent { get; set; }
    public Action? OverrideBackButtonEvent { get; set; }

    protected override void OnCreated()
    {
        sisterTab.CheckButtonOn.OnOneClick(() => TabAction(Tab.Sister));
        normalTab.CheckButtonOn.OnOneClick(() => TabAction(Tab.Normal));
        scrollListPool.OnShow += (index, row) => row.Get<FriendSelectItem>()!.Show(showFriends[index], school => CloseEvent?.Invoke(school));
    }

    public void Show()
    {
        ShowAgain();
        TabAction(Tab.Normal);
    }

    /// Shows the list as the player left it.
    public void ShowAgain()
    {
        Object.Active = true;
        commonHeader.SetTitle(TitleKey);
        commonHeader.CommonBackButton.OverrideBackButtonEvent = () => OverrideBackButtonEvent?.Invoke();
    }

    public void TabAction(Tab tab)
    {
        // The chosen tab can't be pressed.
        normalTab.SetState(tab != Tab.Normal);
        sisterTab.SetState(tab != Tab.Sister);
        Run(SetList(tab == Tab.Sister));
    }

    IEnumerator SetList(bool showFriend)
    {
        if (friends == null) yield return FetchFriends();
        showFriends = friends?.FindAll(school => school.Category == Friendship.FriendCategory.Friend == showFriend) ?? [];
        scrollListPool.SetItemCount(showFriends.Count);
        emptyText.Active = showFriend && showFriends.Count == 0;
    }

    IEnumerator FetchFriends()
    {
        var task = new PracticeCandidatesTask();
        // There may be a new sister school since the player was at home.
        yield return NetworkManager.I.RequestSerialAsync(new(new FriendshipsTask(), task)
        {
            // Specialists come first, sorted by how well they teach each subject.
            OnSuccess = () => friends = [.. Player.Friendship.AllFriends.Concat(task.Candidates?.schools ?? []).OrderByDescending(school => school.usherPolicy)
                .ThenByDescending(school => school.coachingPower)],
        });
    }
}
