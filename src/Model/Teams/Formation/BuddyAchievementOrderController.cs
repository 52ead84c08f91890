/*
 * Holds a selection of circles per instance, empty until Init takes over the saved order. Add and
 * Remove check the selection by id, change the list in place and emit it to subscribers. Init
 * emits nothing, so whoever calls it must refresh from BuddyAchievements.
 */
namespace Quorvin.Scene.OrderFormation.Data.BuddyAchievement;

using Quorvin.Model;
using R3;

/// The circles that the player is selecting for her team.
public sealed class BuddyAchievementOrderController
{
    readonly Subject<List<BuddyAchievement>> buddyAchievementOrderSubject = new();

    /// In the order of selection.
    public List<BuddyAchievement> BuddyAchievements { get; private set; } = [];

    /// Emits the circles after every change.
    public Observable<List<BuddyAchievement>> BuddyAchievementOrderAsObservable => buddyAchievementOrderSubject;

    /// Starts with the saved circles.
    public void Init() => BuddyAchievements = Player.BuddyAchievement.BuddyAchievementOrder;

    /// <summary>
    /// Refuses a circle when the slots are used up or its id is already selected, logging an error
    /// without emitting.
    /// </summary>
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
        // Takes out the instance that Find returned, since the caller's object may only share its
        // id.
        BuddyAchievements.Remove(chosen);
        Notify();
    }

    /// Ignores their order.
    public bool Modified()
    {
        var saved = Player.BuddyAchievement.BuddyAchievementOrder;
        // The count reveals circles that were only added, the search those that were exchanged:
        // saved 1, 2 and selected 1, 2, 3 differ by count alone.
        return saved.Count != BuddyAchievements.Count || saved.Exists(achievement => Find(achievement) == null);
    }

    BuddyAchievement? Find(BuddyAchievement achievement) => BuddyAchievements.Find(chosen => chosen.buddyAchievementId == achievement.buddyAchievementId);

    /// <summary>
    /// Subscribers receive the live list and not a copy, so one that needs the earlier selection
    /// must copy it.
    /// </summary>
    void Notify() => buddyAchievementOrderSubject.OnNext(BuddyAchievements);
}
