using Quorvin.Model.Master;
using MemorialPhoto = Quorvin.Model.MemorialPhoto;

namespace Quorvin.LocalServer;

/// Photos of the girls. They come in boxes, and nobody knows beforehand which.
sealed class Photos : Feature
{
    public Photos() => Get("/memorial_photos", c => new PlayerMemorialPhoto { memorialPhotos = c.Save.Photos.memorialPhotos ?? [] });

    public static void Give(Call c, int box, int amount, Given given)
    {
        var row = Master.MemorialPhotoLootBox.Get(box) ?? throw new ArgumentException($"There is no box {box}");
        for (int i = 0; i < amount; i++) Add(c, row, given);
    }

    static void Add(Call c, MemorialPhotoLootBox box, Given given)
    {
        int girl = Draw(c, Master.MemorialPhotoLootBoxCharacterProfileLotteries.Where(row => row.groupId == box.characterProfileLotteryGroupId)).characterProfileId;
        int tree = Draw(c, Master.MemorialPhotoLootBoxSkillTreeLotteries.Where(row => row.groupId == box.skillTreeLotteryGroupId)).skillTreeId;
        int level = Draw(c, Master.MemorialPhotoLootBoxLevelLotteries.Where(row => row.groupId == box.levelLotteryGroupId)).level;
        int skill = Master.Skill.GetByTreeId(tree).First(row => row.level == level).id;
        var photos = c.Save.Photos.memorialPhotos ??= [];
        var stack = photos.Find(photo => (photo.characterProfileId, photo.skillId, photo.canMixer) == (girl, skill, box.canMixer));
        if (stack == null) photos.Add(stack = new() { id = photos.Select(photo => photo.id).DefaultIfEmpty().Max() + 1, characterProfileId = girl, skillId = skill, canMixer = box.canMixer });
        stack.amount++;
        given.Add(stack);
    }

    static T Draw<T>(Call c, IEnumerable<T> lots)
    {
        T[] all = [.. lots];
        return all[c.Random.Next(all.Length)];
    }
}
