namespace Quorvin.Scene.OrderFormation.Data.BuddyAchievement;

using Quorvin.Model;
using R3;

/// The circles that the player is choosing for her team.
public sealed class BuddyAchievementOrderController
{
    readonly Subject<List<BuddyAchievement>> buddyAchievementOrderSubject = new();

    /// In the order in which they were chosen.
    public List<BuddyAchievement> BuddyAchievements { get; private set; } = [];

    /// Publishes them after every change.
    public Observable<List<BuddyAchievement>> BuddyAchievementOrderAsObservable => buddyAchievementOrderSubject;

    /// Begins with the saved ones.
    public void Init() => BuddyAchievements = Player.BuddyAchievement.BuddyAchievementOrder;

    public void Add(BuddyAchievement achievement)
    {
        if (BuddyAchievements.Count >= SharedConstants.I.buddyAchievement.slot) Log.Error("[BuddyAchievement]空きスロットがありません");
        else if (Find(achievement) != null) Log.Error("[BuddyAchievement]既に設定されています");
        else
        {
            BuddyAchievements.Add(achievement);
            Notify();
        }
    }

    public void Remove(BuddyAchievement achievement)
    {
        if (Find(achievement) is not { } chosen)
        {
            Log.Error("[BuddyAchievement]設定されていません");
            return;
        }
        BuddyAchievements.Remove(chosen);
        Notify();
    }

    /// Their order doesn't count.
    public bool Modified()
    {
        var saved = Player.BuddyAchievement.BuddyAchievementOrder;
        return saved.Count != BuddyAchievements.Count || saved.Exists(achievement => Find(achievement) == null);
    }

    BuddyAchievement? Find(BuddyAchievement achievement) => BuddyAchievements.Find(chosen => chosen.buddyAchievementId == achievement.buddyAchievementId);

    void Notify() => buddyAchievementOrderSubject.OnNext(BuddyAchievements);
}
