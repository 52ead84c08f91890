/*
 * Fills the Player stores with five made girls, their profiles, a budget, materials and links, and
 * then opens the link scene for the first girl. The stores have to be filled before the scene
 * changes, and the constants read before the girls are created.
 */
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The links of a girl whose partners are in the club.
static class BondBoard
{
    /// <param name="level">The level of her first link; the second one is a level lower, and the third is still free.</param>
    public static void Enter(int level)
    {
        ServerConstants.Read();
        int[] cards = [1010024, 1220023, 1580023, 1020023, 1410023];
        List<Character> girls = [.. cards.Select((card, i) =>
        {
            var girl = Master.Character.Get(card)!.CreateCharacter(i == 0 ? 80 : 60);
            // The ids follow the order of the cards, from 1 to 5. The links below rely on that:
            // LinkUserCharacterId 2 is girls[1], and 3 is girls[2].
            girl.id = (ulong)i + 1;
            // Takes up to five skills that she can learn, one from each skill tree, namely the
            // first in the list.
            var learned = Master.Skill.ObjectList.Where(skill => girl.IsLearnableSkillInTermOfSkillTree(skill, ignoreUpper: true))
                .DistinctBy(skill => skill.skillTreeId).Take(5);
            girl.skills = [.. girl.skills ?? [], .. learned.Select(skill => new Skill { skillId = skill.id, active = true })];
            return girl;
        })];
        girls[1].excesses = new() { meet = 5, power = 5 };
        Player.Character.Set(new() { characters = girls });
        Player.CharacterProfiles.Set(new() { characterProfiles =
            [.. girls.Select(girl => new PlayerCharacterProfile { characterProfileId = girl.CharacterProfileId, trustRank = 4, trustLevel = 1 })] });
        Player.User.Set(new() { user = new() { clubBudget = 128_400, freeStar = 2350 } });
        Player.Item.Set(
            new() { items = [.. Enumerable.Range(3, 4).Select(id => new Item { ItemType = ItemType.TrainingMaterial, ItemId = id, Amount = 40 })] });
        Player.CharacterStory.Update(1, new() { characters = [new() { characterId = cards[0] }] });
        // Level 0 gives no links at all. Level 3 gives links of levels 3 and 2, and level 1 gives
        // 1 twice, because the second one does not go below 1. It also names the first available
        // skill of girls[2], who therefore needs at least one.
        Player.MemorialLink.Set(new() { memorialLinks = level == 0 ? [] :
        [
            new() { id = 1, userCharacterId = 1, characterMemorialLinkId = 10100241, level = level, LinkUserCharacterId = 2 },
            new() { id = 2, userCharacterId = 1, characterMemorialLinkId = 10100242, level = Math.Max(1, level - 1), LinkUserCharacterId = 3,
                value1 = girls[2].AvailableSkills[0].skillId },
        ] });
        foreach (var link in Player.MemorialLink.Data!.memorialLinks!) link.CheckExcessAndRefreshLevel();
        MemorialLinkScene.ChangeScene(girls[0]);
    }
}
