/*
 * Sends the requests that load or change card links and photos, and writes the results into the
 * Player data. A task gives its verb and path to ApiTask, may add body fields in PrepareRequest,
 * and applies the outcome in UpdateModel. Most of that comes from Answer, but detaching a photo
 * and changing a link's character have no typed answer and work from their own arguments.
 * CreateNecessaryTaskAfterUpdateSkill only chooses and returns a task, so its caller has to send
 * it.
 */
namespace Quorvin.Network;

/// Assigns a photo to a card.
public class MemorialLinkAttachMemorialPhotoTask(ulong characterId, ulong memorialPhotoId)
    : ApiTask<MemorialLinkResponse>(Put, $"/memorial_links/{characterId}/attach_memorial_photo")
{
    protected override void PrepareRequest() => AddRequestBody("userMemorialPhotoId", memorialPhotoId);

    protected override void UpdateModel() => Player.MemorialLink.Update(Answer?.memorialLink);
}

/// Removes a photo from a card.
public class MemorialLinkDetachMemorialPhotoTask(ulong characterId) : ApiTask(Delete, $"/memorial_links/{characterId}/detach_memorial_photo")
{
    /// <summary>
    /// Without a typed answer, the link is found by the same card id that went into the path.
    /// </summary>
    protected override void UpdateModel() => Player.MemorialLink.RemovePhotoLink(characterId);
}

/// Creates a link of a card, or raises its level.
public class MemorialLinkLevelUpTask(ulong characterId, int characterMemorialLinkId)
    : ApiTask<MemorialLinkResponse>(Put, $"/memorial_links/{characterId}/{characterMemorialLinkId}/release_or_levelup")
{
    protected override void UpdateModel() => Player.MemorialLink.Update(Answer?.memorialLink);
}

/// Removes the links of a card and refunds the materials.
public class MemorialLinkResetTask(ulong characterId) : ApiTask<MemorialLinkReset>(Put, $"/memorial_links/{characterId}/reset")
{
    protected override void UpdateModel()
    {
        if (Answer is not { } reset) return;
        // Comes before the loop: in the other order, links just written for this card could be
        // removed again.
        Player.MemorialLink.RemoveLinkAll(characterId);
        foreach (var link in reset.memorialLinks) Player.MemorialLink.Update(link);
        foreach (var item in reset.updatedItems) Player.Item.AddOrUpdateItem(item);
        // Copies the skill points alone into the user already held, so the other user data stays
        // as it was.
        if (Player.User.Data?.user is { } user && reset.user != null) user.skillPoints = reset.user.skillPoints;
    }
}

/// Loads which cards are linked.
public class MemorialLinkTask() : ApiTask<PlayerMemorialLink>(Get, "/memorial_links")
{
    protected override void UpdateModel() => Player.MemorialLink.Set(Answer);
}

/// Changes the girl in a link, or the skill that she lends.
public class MemorialLinkUpdateCharacterTask(ulong memorialLinkId, ulong? linkUserCharacterId, int? value1 = null, int? value2 = null)
    : ApiTask(Put, $"/memorial_links/{memorialLinkId}/update_link_character")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("linkUserCharacterId", linkUserCharacterId);
        // Null compares as false here, so null and zero are both left out of the body.
        if (value1 > 0) AddRequestBody("value1", value1);
        if (value2 > 0) AddRequestBody("value2", value2);
    }

    protected override void UpdateModel()
    {
        if (Player.MemorialLink.GetById(memorialLinkId) is not { } link)
        {
            Log.Error("The bond to change doesn't exist");
            return;
        }
        link.LinkUserCharacterId = linkUserCharacterId ?? 0;
        link.value1 = value1 ?? 0;
        // A photo link keeps its current value2, whatever was passed in.
        if (!link.IsPhotoLink) link.value2 = value2 ?? 0;
        // Needs the new values in place, and OnUpdate comes last so that it sees the finished
        // link.
        link.CheckExcessAndRefreshLevel();
        Player.MemorialLink.OnUpdate(link.BaseCharacter);
    }

    /// The requests that update the links after a card's skill has turned into another.
    public static ApiTask CreateNecessaryTaskAfterUpdateSkill(Model.Master.Skill before, Model.Master.Skill after, Model.MemorialLink link)
    {
        // Level 2 to 3 in the same tree counts as raised. Level 3 to 2, or a skill of another
        // tree, leads to a reload of all links.
        bool raised = before.skillTreeId == after.skillTreeId && before.level < after.level;
        if (!raised || !link.CheckRarityCanBeSet(after.rarity)) return new MemorialLinkTask();
        return new MemorialLinkUpdateCharacterTask(link.id, link.LinkUserCharacterId, Follow(link.value1), Follow(link.value2));

        // With before.id 10 and after.id 11, a value of 10 becomes 11, while 25 stays 25.
        int Follow(int skill) => skill == before.id ? after.id : skill;
    }
}

/// Raises the level of a photo.
public class MemorialPhotoLevelupTask(ulong memorialPhotoId) : ApiTask<MemorialPhotoLevelup>(Put, $"/memorial_photos/{memorialPhotoId}/levelup")
{
    public Model.MemorialPhoto? LevelupMemorialPhoto => Answer?.memorialPhoto;

    protected override void UpdateModel()
    {
        if (Answer is not { } result) return;
        if (result.prevLevelMemorialPhoto != null) Player.MemorialPhoto.Update([result.prevLevelMemorialPhoto]);
        if (result.memorialPhoto != null) Player.MemorialPhoto.Update([result.memorialPhoto]);
        // An id of 0 counts as no link.
        if (result.memorialLink is { id: > 0 } link) Player.MemorialLink.Update(link);
        if (result.levelupItem != null) Player.Item.AddOrUpdateItem(result.levelupItem);
    }
}

/// Mixes several photos into one.
public class MemorialPhotoMixTask(IEnumerable<MemorialPhotoMixTask.ConsumeMemorialPhoto> memorialPhotos)
    : ApiTask<MemorialPhotoMix>(Post, "/memorial_photos/mix")
{
    public sealed class ConsumeMemorialPhoto
    {
        public ulong userMemorialPhotoId;
        public uint amount;
    }

    public Model.MemorialPhoto? NewMemorialPhoto => Answer?.memorialPhoto;

    protected override void PrepareRequest() => AddRequestBody("memorialPhotos", memorialPhotos);

    protected override void UpdateModel()
    {
        // A made photo implies an Answer, hence the "!". A consumed entry with the same id is
        // dropped, so that the made photo is the one entry for it.
        if (NewMemorialPhoto is { } made) Player.MemorialPhoto.Update([.. Answer!.consumedMemorialPhotos.Where(photo => photo.id != made.id), made]);
    }
}

/// Loads the player's photos.
public class MemorialPhotosTask() : ApiTask<PlayerMemorialPhoto>(Get, "/memorial_photos")
{
    protected override void UpdateModel() => Player.MemorialPhoto.Set(Answer);
}
