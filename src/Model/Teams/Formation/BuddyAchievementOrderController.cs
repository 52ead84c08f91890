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
        if (BuddyAchievements.Count >= SharedConstants.I.buddyAchievement.slot) Log.Error("There is no place for another circle");
        else if (Find(achievement) != null) Log.Error("The circle is chosen already");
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
            Log.Error("The circle wasn't chosen");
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
