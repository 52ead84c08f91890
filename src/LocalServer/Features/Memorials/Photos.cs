/*
 * Keeps photos as stacks: copies with the same girl, skill and mixer flag share one record and one
 * id. Boxes, mixing and levelling all put copies in through Add, and Take removes them and drops a
 * stack that becomes empty. Mixing and levelling check the request before they take anything.
 * Links refer to a stack by its id, so mixing spares a copy for the link, and levelling tells
 * Bonds to follow the raised photo.
 */
using MemorialPhoto = Quorvin.Model.MemorialPhoto;

namespace Quorvin.LocalServer;

/// Photos of the girls. They come in random boxes, and several can be mixed into a new one.
sealed class Photos : Feature
{
    readonly record struct Copies(ulong userMemorialPhotoId, int amount);

    public Photos()
    {
        Get("/memorial_photos", c => new PlayerMemorialPhoto { memorialPhotos = Kept(c) });
        Post("/memorial_photos/mix", Mix);
        Put("/memorial_photos/{0}/levelup", c => Raise(c, Stack(c, (ulong)c.Number(0))));
    }

    public static void Give(Call c, int box, int amount, Given given)
    {
        var row = Master.MemorialPhotoLootBox.Get(box) ?? throw new ArgumentException($"There is no box {box}");
        // Each photo is drawn separately, with its own girl, skill tree and level, so one gift can
        // end up in several stacks.
        for (int i = 0; i < amount; i++)
        {
            int girl = Draw(c,
                Master.MemorialPhotoLootBoxCharacterProfileLotteries.Where(lot => lot.groupId == row.characterProfileLotteryGroupId)).characterProfileId;
            int tree = Draw(c, Master.MemorialPhotoLootBoxSkillTreeLotteries.Where(lot => lot.groupId == row.skillTreeLotteryGroupId)).skillTreeId;
            int level = Draw(c, Master.MemorialPhotoLootBoxLevelLotteries.Where(lot => lot.groupId == row.levelLotteryGroupId)).level;
            given.Add(Add(c, girl, tree, level, row.canMixer));
        }
    }

    static List<MemorialPhoto> Kept(Call c) => c.Save.Photos.memorialPhotos ??= [];

    static MemorialPhoto Stack(Call c, ulong id) => Kept(c).Find(photo => photo.id == id) ?? throw new Refusal(Reason.NotPossible);

    static MemorialPhoto Add(Call c, int girl, int tree, int level, bool canMixer)
    {
        // Tree and level together determine the skill. A level that the tree doesn't have throws.
        int skill = Master.Skill.GetByTreeId(tree).First(row => row.level == level).id;
        var stack = Kept(c).Find(photo => (photo.characterProfileId, photo.skillId, photo.canMixer) == (girl, skill, canMixer))
            ?? c.Save.Photos.Open(girl, skill, canMixer);
        stack.amount++;
        return stack;
    }

    /// <summary>
    /// Callers make sure that the stack has enough copies. A removed stack stays usable as an
    /// object, which the answers depend on.
    /// </summary>
    static void Take(Call c, MemorialPhoto stack, int amount)
    {
        stack.amount -= amount;
        if (stack.amount == 0) Kept(c).Remove(stack);
    }

    // Whatever the photos have in common is kept; all else is chosen randomly from them. Three different levels make a better photo, but never the best.
    static MemorialPhotoMix Mix(Call c)
    {
        var wanted = c.Read<Copies[]>("memorialPhotos");
        // The same stack listed twice would be checked separately for each entry, and would fail
        // as a duplicate key in the dictionary.
        Refusal.Unless(wanted.DistinctBy(copies => copies.userMemorialPhotoId).Count() == wanted.Length, Reason.NotPossible);
        var taken = wanted.ToDictionary(copies => Stack(c, copies.userMemorialPhotoId), copies => copies.amount);
        // A stack attached to a link has to keep one copy: of 3, only 2 can be mixed. The sum is a
        // long, so that huge amounts can't overflow it.
        Refusal.Unless(taken.All(copies => copies.Key.CanMixer && copies.Value > 0 && copies.Value <= copies.Key.amount - (IsInUse(c, copies.Key) ? 1 : 0))
            && taken.Values.Sum(amount => (long)amount) == c.Constants.memorialPhoto.mixRequireAmount, Reason.NotPossible);
        // One entry per copy, so larger amounts weigh more: with two copies of one photo and one
        // of another, the first is drawn two times out of three.
        MemorialPhoto[] photos = [.. taken.SelectMany(copies => Enumerable.Repeat(copies.Key, copies.Value))];
        var certain = MixerFixedCondition.CalculateFixedCondition(photos);
        foreach (var (stack, amount) in taken) Take(c, stack, amount);
        // Girl and tree are drawn independently and can come from different photos. If levelMax
        // were 5, levels up to 3 would give 4, and up to 4 still 4. The consumed stacks are listed
        // with their amounts after the mix.
        return new()
        {
            consumedMemorialPhotos = [.. taken.Keys],
            memorialPhoto = Add(c, certain.CharacterProfileId ?? Draw(c, photos).characterProfileId, certain.SkillTreeId ?? Draw(c, photos).SkillTreeId,
                certain.Level ?? Math.Min(photos.Max(photo => photo.Level) + 1, c.Constants.memorialPhoto.levelMax - 1), canMixer: true),
        };
    }

    static bool IsInUse(Call c, MemorialPhoto photo) =>
        c.Save.Bonds.memorialLinks?.Exists(bond => bond.IsPhotoLink && bond.userMemorialPhotoId == photo.id) == true;

    // Of several copies, the one on a card is raised.
    static MemorialPhotoLevelup Raise(Call c, MemorialPhoto photo)
    {
        Refusal.Unless(photo.CanLevelUp, Reason.NotPossible);
        int film = c.Constants.memorialPhoto.levelupItemTrainingMaterialId;
        Prices.Pay(c, ItemType.TrainingMaterial, film, 1);
        // Even if this was the last copy, the object keeps its id, by which Follow finds the link
        // below.
        Take(c, photo, 1);
        var raised = Add(c, photo.characterProfileId, photo.SkillTreeId, photo.Level + 1, photo.canMixer);
        return new()
        {
            prevLevelMemorialPhoto = photo,
            memorialPhoto = raised,
            memorialLink = Bonds.Follow(c.Save, photo.id, raised),
            levelupItem = Prices.Left(c, ItemType.TrainingMaterial, film),
        };
    }

    /// <summary>
    /// Every entry has the same chance, so one is likelier only if it occurs more often. An empty
    /// list throws.
    /// </summary>
    static T Draw<T>(Call c, IEnumerable<T> lots)
    {
        T[] all = [.. lots];
        return all[c.Random.Next(all.Length)];
    }
}
