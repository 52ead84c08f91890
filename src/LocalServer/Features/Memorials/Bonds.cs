/*
 * Changes the links that the save keeps. The kept records hold ids, levels and chosen values; for
 * rules and answers SchoolBond.Of builds a full link from them, so a change has to be made to the
 * kept record, and the full link built after it. Two kinds share one list: links found by girl and
 * place, which Raise creates and levels up, and photo links, one per girl, which Attach creates.
 * When a photo is levelled up, Photos calls Follow to move its link to the new one.
 */
using Character = Quorvin.Model.Character;
using MemorialLink = Quorvin.Model.MemorialLink;
using MemorialPhoto = Quorvin.Model.MemorialPhoto;

namespace Quorvin.LocalServer;

/// The links of UR girls: what they gain from girls who are linked to them, and from a photo.
sealed class Bonds : Feature
{
    const int PhotoLevel = 1;

    public Bonds()
    {
        Get("/memorial_links", c => new PlayerMemorialLink { memorialLinks = SchoolBond.Of(c.Save) });
        // The first number in the path is the girl's card, except for update_link_character, where
        // it is the id of the link itself.
        Put("/memorial_links/{0}/{1}/release_or_levelup", c => Answer(c, Raise(c, Id(c), c.Number(1))));
        Put("/memorial_links/{0}/update_link_character", c => Bind(c, Kept(c.Save).Find(bond => bond.id == Id(c)) ?? throw new Refusal(Reason.NotPossible)));
        Put("/memorial_links/{0}/reset", c => Untie(c, Id(c)));
        Put("/memorial_links/{0}/attach_memorial_photo", c => Answer(c, Attach(c, Id(c), c.Read<ulong>("userMemorialPhotoId"))));
        Delete("/memorial_links/{0}/detach_memorial_photo", c => TakePhoto(c.Save, Id(c)));
    }

    /// She is linked to another girl.
    public static bool IsLent(Save save, ulong girl) => save.Bonds.memorialLinks?.Exists(bond => bond.LinkUserCharacterId == girl) == true;

    /// She goes to the reserve: her links keep their levels, but the linked girls and her photo are released.
    public static void Rest(Save save, ulong girl)
    {
        // Her photo link is deleted as a whole, so the loop only meets the other links. They stay
        // in the list, with girl and values set to 0.
        TakePhoto(save, girl);
        foreach (var bond in Kept(save).Where(bond => bond.userCharacterId == girl)) Bind(bond, 0);
    }

    /// She leaves, and her links are deleted.
    public static void Leave(Save save, ulong girl) => Kept(save).RemoveAll(bond => bond.userCharacterId == girl);

    /// A photo has been changed to another one. Its link keeps it.
    public static MemorialLink? Follow(Save save, ulong photo, MemorialPhoto raised)
    {
        // Gives null if the photo isn't attached to anyone. Otherwise the link gets the new id and
        // also the new skill, because value2 of a photo link is a copy of the photo's skill.
        if (Kept(save).Find(bond => bond.IsPhotoLink && bond.userMemorialPhotoId == photo) is not { } bond) return null;
        (bond.userMemorialPhotoId, bond.value2) = (raised.id, raised.skillId);
        return SchoolBond.Of(save, bond);
    }

    /// <summary>
    /// Creates the list on first use, so that callers can add to it directly.
    /// </summary>
    static List<MemorialLink> Kept(Save save) => save.Bonds.memorialLinks ??= [];

    static ulong Id(Call c) => (ulong)c.Number(0);

    static MemorialLinkResponse Answer(Call c, MemorialLink kept) => new() { memorialLink = SchoolBond.Of(c.Save, kept) };

    /// <summary>
    /// One more than the highest id in use. An empty list counts as 0, so the first link gets 1.
    /// </summary>
    static ulong NextId(Save save) => Kept(save).Select(bond => bond.id).DefaultIfEmpty().Max() + 1;

    static void TakePhoto(Save save, ulong girl) => Kept(save).RemoveAll(bond => bond.IsPhotoLink && bond.userCharacterId == girl);

    static MemorialLink Raise(Call c, ulong girl, int place)
    {
        var row = Master.CharacterMemorialLink.Get(place);
        // The place has to belong to this girl's character, and her profile has to meet its
        // condition. A missing condition gives null, which isn't true, so such a row is refused as
        // well.
        Refusal.Unless(row != null && c.Save.Cards[girl].characterId == row.characterId
            && row.Condition?.IsMet(c.Save.Profiles.characterProfiles?.Find(profile => profile.characterProfileId == row.Condition.characterProfileId)) == true,
            Reason.NotPossible);
        var bond = Kept(c.Save).Find(bond => bond.userCharacterId == girl && bond.characterMemorialLinkId == place);
        // The first release and later levels share one path: a place without a record gets a
        // locked link, which is then paid for and raised like any other.
        if (bond == null)
        {
            bond = MemorialLink.CreateLockedLink(girl, place);
            bond.id = NextId(c.Save);
            Kept(c.Save).Add(bond);
        }
        // No list of materials means that there is no next level.
        foreach (var price in bond.MemorialLinkRequireMaterialsForNextLevel ?? throw new Refusal(Reason.AtLimit))
            Prices.PayThing(c, price.itemType, price.itemId, price.amount);
        bond.level++;
        return bond;
    }

    // A newly linked girl lends no skills until the player has chosen them.
    static void Bind(Call c, MemorialLink kept)
    {
        // A request without a girl reads as 0, which releases the linked one.
        ulong girl = c.Read("linkUserCharacterId", 0UL);
        // The check is only for a change. A girl who is already linked here counts as lent, so
        // sending her again together with new skills would otherwise be refused.
        if (girl != kept.LinkUserCharacterId)
        {
            Refusal.Unless(girl == 0 || MayBind(c.Save, kept, c.Save.Cards.Look(girl)), Reason.NotPossible);
            Bind(kept, girl);
        }
        // Built after the change, so that the skills are checked against the girl who is linked
        // now.
        var bond = SchoolBond.Of(c.Save, kept);
        // With a photo the second value is the photo's skill, whatever the request says.
        var (first, second) = (c.Read("value1", 0), bond.MemorialPhoto?.skillId ?? c.Read("value2", 0));
        // Both values may be 0, but the same skill can't be used twice: 0 and 0 pass, 7 and 7
        // don't.
        Refusal.Unless(MayBorrow(bond, first, 1) && (bond.IsPhotoLink || MayBorrow(bond, second, 2)) && (first == 0 || first != second), Reason.NotPossible);
        (kept.value1, kept.value2) = (first, second);
    }

    /// <summary>
    /// Chosen skills belong to the linked girl and go with her. Only the second value of a photo
    /// link stays, as it comes from the photo.
    /// </summary>
    static void Bind(MemorialLink kept, ulong girl) => (kept.LinkUserCharacterId, kept.value1, kept.value2) = (girl, 0, kept.IsPhotoLink ? kept.value2 : 0);

    /// <summary>
    /// Beyond the rules of LinkRules, neither girl may be lent: one who is linked to another can't
    /// be linked a second time, nor get a girl of her own. Team places without a card are left out.
    /// </summary>
    static bool MayBind(Save save, MemorialLink kept, Character? girl)
    {
        var (bond, all) = (SchoolBond.Of(save, kept), SchoolBond.Of(save));
        List<Character> team = [.. save.Team.Characters.Select(place => save.Cards.Look(place.id)).OfType<Character>()];
        return girl != null && bond.BaseCharacter is { } to && LinkRules.MayBind(girl, to, bond, all, team)
            && !LinkRules.PlayTogether(girl, to, team) && !IsLent(save, girl.id) && !IsLent(save, to.id);
    }

    /// <summary>
    /// Skill 0 means no choice and is allowed in both places. Any other needs a skill link with
    /// enough places for this number, and a linked girl who has the skill in a permitted rarity.
    /// </summary>
    static bool MayBorrow(MemorialLink bond, int skill, int number) => skill == 0
        || bond.LinkType == Model.Master.MemorialLink.Type.Skill && number <= bond.SkillCountCanBeSet
            && bond.LinkCharacter?.AvailableSkills.Find(held => held.skillId == skill)?.SkillMaster is { } known && bond.CheckRarityCanBeSet(known.rarity);

    static MemorialLinkReset Untie(Call c, ulong girl)
    {
        // The photo link isn't part of a reset: it is neither deleted here nor paid back, and is
        // the only one that can remain in the answer.
        var mine = Kept(c.Save).FindAll(bond => bond.userCharacterId == girl && !bond.IsPhotoLink);
        Refusal.Unless(mine.Count > 0, Reason.NotPossible);
        int paper = c.Constants.memorialLink.reset.itemTrainingMaterialId;
        Prices.Pay(c, ItemType.TrainingMaterial, paper, 1);
        var given = new Given();
        // All materials spent on the links so far are returned; the paper for the reset isn't.
        foreach (var material in mine.SelectMany(bond => bond.MemorialLinkRequireMaterialsSoFar))
            Rewards.Give(c, material.itemType, material.itemId, material.amount, given);
        Kept(c.Save).RemoveAll(mine.Contains);
        return new()
        {
            memorialLinks = SchoolBond.Of(c.Save).FindAll(bond => bond.userCharacterId == girl),
            updatedItems = [.. given.Items, Prices.Left(c, ItemType.TrainingMaterial, paper)],
            user = Club.Settled(c),
        };
    }

    // This is the only refusal that the player sees on the screen: all others lead to the title.
    static MemorialLink Attach(Call c, ulong girl, ulong photoId)
    {
        var (card, photo) = (c.Save.Cards.Look(girl), c.Save.Photos.memorialPhotos?.Find(photo => photo.id == photoId));
        var others = SchoolBond.Of(c.Save).FindAll(bond => bond.IsPhotoLink && bond.userCharacterId != girl);
        // A missing card or photo fails here too, since comparisons with null are false. Her own
        // photo link is left out of the others, so that she can change her photo.
        Refusal.Unless(card?.Rarity == RarityEnum.UR && photo?.amount > 0 && !IsLent(c.Save, girl)
            && !others.Exists(bond => bond.CharacterProfileId == photo.characterProfileId), Reason.PhotoNotKeptHere);
        // A different photo of the same profile keeps the linked girl and her skill; one of
        // another profile releases her. This is compared before the new id is written, because
        // SchoolBond looks up the photo by the id in the link.
        var bond = Kept(c.Save).Find(bond => bond.IsPhotoLink && bond.userCharacterId == girl);
        if (bond == null)
            Kept(c.Save).Add(bond = new() { id = NextId(c.Save), userCharacterId = girl, level = PhotoLevel, levelAffectedLinkCharaExcessCount = PhotoLevel });
        else if (SchoolBond.Of(c.Save, bond).CharacterProfileId != photo!.characterProfileId) Bind(bond, 0);
        (bond.userMemorialPhotoId, bond.value2) = (photo!.id, photo.skillId);
        return bond;
    }
}
