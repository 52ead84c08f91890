using R3;

namespace Quorvin.Scene.Participation;

/// What she may bring and when, or has brought; before she leaves also what it costs.
public sealed class RewardPart : Component
{
    const string RequestFriendSettingKey = "RequestFriendSetting";

    [Layout] readonly PracticeTerms terms = null!;
    [Layout] readonly Toggle requestFriendToggle = null!;
    [Layout] readonly RewardList expectationRewardList = null!, resultRewardList = null!;
    [Layout] readonly ReturnTimer returnTimer = null!;

    /// The player wants the school as a sister school, too.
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

    /// What was chosen last holds again, except for friends and schools that can't be asked.
    public void InitRequestFriendToggle(bool isFriend, int requestedCount)
    {
        bool possible = !isFriend && requestedCount < SharedConstants.I.friend.requestLimit;
        requestFriendToggle.Object.Active = possible;
        if (possible) requestFriendToggle.IsOn = Remembered;
        RequestFriend = possible && Remembered;
    }
}
