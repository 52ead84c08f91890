/*
 * Defines requests for the player's own account and for looking up another player. Each task gives
 * its answer type, method and path to the base class. PrepareRequest fills the body where one is
 * needed, and UpdateModel brings the answer into the stores of Player. Where callers need the
 * answer itself, a property hands it out.
 */
namespace Quorvin.Network;

/// Converts gem pieces to gems.
public class StarPiecesConvertTask() : ApiTask<PlayerUser>(Put, "/user/star_piece")
{
    protected override void UpdateModel() => Player.User.Set(Answer);
}

/// Adds capacity for cards, for gems.
public class UserCharacterCapacityTask() : ApiTask<PlayerUser>(Put, "/user/character_capacity")
{
    protected override void UpdateModel() => Player.User.Set(Answer);
}

/// Restores the daily victories of a chapter, for gems.
public class UserRecoverChapterPlayCountTask(int chapterId) : ApiTask<RecoverChapterPlayCount>(Put, "/user/recover_chapter_play_count")
{
    public RecoverChapterPlayCount? RecoverChapterPlayCount => Answer;

    protected override void PrepareRequest() => AddRequestBody("chapterId", chapterId);

    protected override void UpdateModel()
    {
        // Swaps only the user inside the held record. If no record is held or the answer has no
        // user, nothing changes.
        if (Player.User.Data is { } held && Answer?.user is { } user) held.user = user;
    }
}

/// Refills the player's stamina, for gems or with a drink.
public class UserRecoveryActTask(UserRecoveryActTask.ResourceType resourceType, int resourceId = 0)
    : ApiTask<RecoveryActResponse>(Put, "/user/recover_act")
{
    public enum ResourceType { Star, RecoverItem }

    protected override void PrepareRequest()
    {
        AddRequestBody("resource_type", resourceType);
        // Only a drink has to be named by its id. For Star, resourceId is ignored.
        if (resourceType == ResourceType.RecoverItem) AddRequestBody("resource_id", resourceId);
    }

    protected override void UpdateModel()
    {
        if (Answer?.user is { } user) Player.User.Set(new() { user = user });
        if (Answer?.item is not { } item || Player.Item.Data is not { } held) return;
        // The answered item replaces a held drink with the same id, and only then is it added.
        // With drinks 3 and 5 held, an answer for 5 removes the old entry and appends the new one,
        // while an answer for 7 removes nothing and is dropped.
        if (held.items.RemoveAll(known => known.ItemType == ItemType.RecoverItem && known.ItemId == item.ItemId) > 0) held.items.Add(item);
    }
}

/// Loads another player's profile.
public class UserSearchTask(ulong userId) : ApiTask<Friendship>(Get, "/users/search")
{
    public Friendship? Result => Answer;

    protected override void PrepareRequest() => AddRequestBody("userId", userId);
}

/// Loads the player's own account.
public class UserTask() : ApiTask<PlayerUser>(Get, "/user")
{
    protected override void UpdateModel()
    {
        // The store takes the answer even if it has no user, but the id and the report below need
        // one.
        Player.User.Set(Answer);
        if (Answer?.user is not { } user) return;
        AuthUtil.SetUserId($"{user.id}");
        Report(user);
    }

    static void Report(User user)
    {
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.StarCount, user.freeStar + user.purchasedStar);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.FreeStarCount, user.freeStar);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.PurchasedStarCount, user.purchasedStar);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.YouthRank, user.youthRank);
        // Larger sums are capped at the int maximum: 3,000,000,000 is reported as 2,147,483,647.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.PocketMoney, Math.Min(user.pocketMoney, int.MaxValue));
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.Platform, DeviceInfo.Instance.Platform());
    }
}

/// Changes the player's profile. Missing parameters leave their values unchanged.
public class UserUpdateTask(UserUpdateTask.RequestParameter param) : ApiTask<PlayerUser>(Patch, "/user")
{
    protected override void PrepareRequest() => AddRequestBody("user", param.ToParam());

    protected override void UpdateModel() => Player.User.Set(Answer);

    public sealed class RequestParameter
    {
        /// <summary>
        /// Only keys that are present are sent, so leaving one out is how a value stays unchanged.
        /// </summary>
        readonly Dictionary<string, object> changes = [];

        public RequestParameter(int epithetId) => changes["epithetId"] = epithetId;

        /// <param name="localIndex">The index in the list of regions.</param>
        public RequestParameter(string userName, string schoolName, int suffix, int localIndex)
        {
            (changes["userName"], changes["schoolName"], changes["schoolSuffix"]) = (userName, schoolName, suffix);
            // An index outside the list, such as -1, adds no localId.
            if (localIndex >= 0 && localIndex < Master.Local.ObjectList.Count) changes["localId"] = Master.Local.ObjectList[localIndex].id;
        }

        /// If the type of the school or the region isn't in its list, the user's current value stays.
        public RequestParameter(User user, string userName, string schoolName, int suffix, int localIndex,
            bool exhibitionAllow, ulong supportCharacterId, int usherPolicy) : this(userName, schoolName, suffix, localIndex)
        {
            // The shorter constructor has already stored the suffix unchecked. With a list of 5,
            // the values 0 to 4 are kept, while -1 or 5 is replaced by the user's present suffix.
            if (suffix < 0 || suffix >= SharedConstants.I.schoolSuffixes.Count) changes["schoolSuffix"] = user.schoolSuffix;
            // TryAdd doesn't overwrite, so the present region is used only if the index was
            // outside the list.
            changes.TryAdd("localId", user.localId);
            (changes["exhibitionAllow"], changes["usherPolicy"]) = (exhibitionAllow, usherPolicy);
            // An id of 0 isn't sent, which leaves the present support character in place.
            if (supportCharacterId != 0) changes["supportCharacterId"] = supportCharacterId;
        }

        /// <summary>
        /// Hands out the dictionary itself, not a copy.
        /// </summary>
        public Dictionary<string, object> ToParam() => changes;
    }
}

/// Adds capacity to the reserve, for club budget.
public class UserWarehouseCapacityTask() : ApiTask<PlayerUser>(Put, "/user/warehouse_capacity")
{
    protected override void UpdateModel() => Player.User.Set(Answer);
}
