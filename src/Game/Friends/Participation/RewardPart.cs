using R3;

namespace Quorvin.Scene.Participation;

/// Her possible rewards with their times, or her actual ones. Before she leaves, also the cost.
public sealed class RewardPart : Component
{
    const string RequestFriendSettingKey = "RequestFriendSetting";

    [Layout] readonly PracticeTerms terms = null!;
    [Layout] readonly Toggle requestFriendToggle = null!;
    [Layout] readonly RewardList expectationRewardList = null!, resultRewardList = null!;
    [Layout] readonly ReturnTimer returnTimer = null!;

    /// The player also asks the school to become a sister school.
    public bool RequestFriend { get; private set; }

    static bool Remembered => PrefUtil.GetInt(RequestFriendSettingKey, 1) == 1;

    protected override void OnCreated() => Own(requestFriendToggle.Changes.Subscribe(on =>
    {
        RequestFriend = on;
        PrefUtil.SetInt(RequestFriendSettingKey, on ? 1 : 0);
    }));

    public void SetReward(int localId, Friendship friend)
    {
        var (before, back) = (!Player.Participation.InPractice, Player.Participation.Greetable);
        terms.Object.Active = before;
        returnTimer.Object.Active = !before && !back;
        expectationRewardList.Object.Active = !back;
        resultRewardList.Object.Active = back;
        if (back) resultRewardList.ShowResultList();
        else expectationRewardList.ShowExpectationList(localId);
        if (before) InitRequestFriendToggle(friend.Category == Friendship.FriendCategory.Friend, friend.requestedCount);
        else requestFriendToggle.Object.Active = false;
    }

    /// Restores the last choice, except for sister schools and those that can't be asked.
    public void InitRequestFriendToggle(bool isFriend, int requestedCount)
    {
        bool possible = !isFriend && requestedCount < SharedConstants.I.friend.requestLimit;
        requestFriendToggle.Object.Active = possible;
        if (possible) requestFriendToggle.IsOn = Remembered;
        RequestFriend = possible && Remembered;
    }
}
