/*
 * Keeps line-ups per story in the stored preferences, each under one key for its places and
 * another for its name. Loading, saving and naming build their keys from the same two formats, so
 * story 12 and set 2 mean SuccessOrder12_2 and SuccessOrderName12_2.
 */
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Success;

/// Line-ups that the player has saved for a story on this machine, starting with set 1.
public static class SuccessOrderRegistration
{
    public const int OrderMax = 3;
    const string OrderSetKeyFormat = "SuccessOrder{0}_{1}", OrderNameKeyFormat = "SuccessOrderName{0}_{1}";

    sealed class OrderSetTemplate
    {
        public List<TeamCharacter> Characters = [];
    }

    /// Leaves out girls who are no longer in the club. Null when the set is empty.
    public static SuccessOrder? Load(int storyId, int set)
    {
        string key = string.Format(OrderSetKeyFormat, storyId, set);
        var template = GameJson.ReadStored<OrderSetTemplate>(key, PrefUtil.GetString(key));
        // An id of 0 marks an empty place, so a set whose girls have all left counts as empty
        // below.
        foreach (var place in template.Characters.Where(place => place.Character == null)) place.id = 0;
        return template.Characters.Exists(place => place.id != 0)
            ? new() { StoryId = storyId, Characters = template.Characters, OrderName = NameOf(storyId, set) } : null;
    }

    public static void Save(SuccessMyOrder order, int set)
    {
        PrefUtil.SetString(string.Format(OrderSetKeyFormat, order.StoryId, set),
            GameJson.Write(new OrderSetTemplate { Characters = order.GetStartingMemberList().Copies() }));
        PrefUtil.Save();
    }

    /// <summary>
    /// An empty stored name counts as none, so clearing a name brings back the localized default
    /// with the set number.
    /// </summary>
    public static string NameOf(int storyId, int set) =>
        PrefUtil.GetString(string.Format(OrderNameKeyFormat, storyId, set)) is { Length: > 0 } name ? name : Localize.I.Format("StoryTrainingSetName", set);

    public static void SaveOrderName(int storyId, int set, string name)
    {
        PrefUtil.SetString(string.Format(OrderNameKeyFormat, storyId, set), name);
        PrefUtil.Save();
    }
}
