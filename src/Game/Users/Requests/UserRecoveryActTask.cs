/*
 * Requests a refill and then updates the stored user and the drink, each only if the answer
 * contains it.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Refills the player's stamina, for stars or by a drink.
public class UserRecoveryActTask(UserRecoveryActTask.ResourceType resourceType, int resourceId = 0)
    : ApiTask<UserRecoveryActTask.RecoveryActResponse>(Put, "/user/recover_act")
{
    public enum ResourceType { Star, RecoverItem }

    public sealed class RecoveryActResponse
    {
        public User? user;
        public Item? item;
    }

    protected override void PrepareRequest()
    {
        AddRequestBody("resource_type", resourceType);
        if (resourceType == ResourceType.RecoverItem) AddRequestBody("resource_id", resourceId);
    }

    protected override void UpdateModel()
    {
        if (Answer?.user is { } user) Player.User.Set(new() { user = user });
        if (Answer?.item is not { } item || Player.Item.Data is not { } held) return;
        // RemoveAll returns how many entries it removed, so a drink that wasn't held isn't added.
        // A replaced one moves to the end of the list.
        if (held.items.RemoveAll(known => known.ItemType == ItemType.RecoverItem && known.ItemId == item.ItemId) > 0) held.items.Add(item);
    }
}
