/*
 * Keeps the circles being edited in one shared state object, which is reached through Current and
 * starts with the saved order. Init swaps in the saved order again without publishing it, so a
 * view has to read the list itself afterwards. Add and Remove change the list in place and then
 * publish it through the subject, while Modified compares it with the saved order by id.
 */
namespace Quorvin.Scene.OrderFormation.Data.BuddyAchievement;

using Quorvin.Model;
using R3;

/// The circles that the player is choosing for the team.
public static class BuddyAchievementContext
{
    sealed class State
    {
        public readonly Subject<List<BuddyAchievement>> EditingBuddyAchievementOrderSubject = new();
        public List<BuddyAchievement> EditingBuddyAchievementOrder = Player.BuddyAchievement.BuddyAchievementOrder;
    }

    static readonly PerWorld<State> Current = new(() => new());

    /// In the order in which they were chosen.
    public static List<BuddyAchievement> EditingBuddyAchievementOrder => Current.Value.EditingBuddyAchievementOrder;

    /// Publishes them after every change.
    public static Observable<List<BuddyAchievement>> EditingBuddyAchievementOrderAsObservable => Current.Value.EditingBuddyAchievementOrderSubject;

    /// Begins with the saved ones.
    public static void Init() => Current.Value.EditingBuddyAchievementOrder = Player.BuddyAchievement.BuddyAchievementOrder;

    /// <summary>
    /// A full list is reported before a duplicate; in both cases the list stays as it is and
    /// nothing is published.
    /// </summary>
    public static void Add(BuddyAchievement achievement)
    {
        if (EditingBuddyAchievementOrder.Count >= SharedConstants.I.buddyAchievement.slot) Log.Error("[BuddyAchievement]空きスロットがありません");
        else if (Find(achievement) != null) Log.Error("[BuddyAchievement]既に設定されています");
        else
        {
            EditingBuddyAchievementOrder.Add(achievement);
            Notify();
        }
    }

    public static void Remove(BuddyAchievement achievement)
    {
        if (Find(achievement) is not { } chosen)
        {
            Log.Error("[BuddyAchievement]設定されていません");
            return;
        }
        // Find matches by id, so the argument may be a different object from the one in the list.
        EditingBuddyAchievementOrder.Remove(chosen);
        Notify();
    }

    /// Their order doesn't count.
    public static bool Modified()
    {
        var saved = Player.BuddyAchievement.BuddyAchievementOrder;
        // With equal counts and no id twice, one missing id proves a difference: saved 1, 2
        // against chosen 2, 1 is unmodified, against 2, 3 modified.
        return saved.Count != EditingBuddyAchievementOrder.Count || saved.Exists(achievement => Find(achievement) == null);
    }

    static BuddyAchievement? Find(BuddyAchievement achievement) => EditingBuddyAchievementOrder.Find(chosen => chosen.buddyAchievementId == achievement.buddyAchievementId);

    static void Notify() => Current.Value.EditingBuddyAchievementOrderSubject.OnNext(EditingBuddyAchievementOrder);
}
