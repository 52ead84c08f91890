/*
 * Opens the detail dialog for one card. Enter raises the card to level 60, gives it skills and a
 * profile, and puts both into Player before it opens the dialog, while EnterRival takes a ready
 * captain from the line-up of an exhibition school.
 */
using System.Globalization;
using Quorvin.Dialog;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Workbench.Baseball;
using Skill = Quorvin.Model.Skill;

namespace Quorvin.Workbench;

/// All details of a card, as if the player had raised it.
static class Details
{
    const int Level = 60;

    public static void Enter(string card)
    {
        ServerConstants.Read();
        // The card is given as the number of its master entry; int.Parse throws on other text.
        var girl = Master.Character.Get(int.Parse(card, CultureInfo.InvariantCulture))!.CreateCharacter(Level);
        girl.id = 1;
        // Up to three learnable skills, each from a different tree.
        var learned = Master.Skill.ObjectList.Where(skill => girl.IsLearnableSkillInTermOfSkillTree(skill, ignoreUpper: true))
            .DistinctBy(skill => skill.skillTreeId).Take(3);
        girl.skills = [.. girl.skills ?? [], .. learned.Select(skill => new Skill { skillId = skill.id, active = true })];
        Player.Character.Set(new() { characters = [girl] });
        // Takes as many skill ladders as there are slots for this type, with one point in each, to
        // go with the profile below.
        var trusted = Master.TrustNodeSkillCategory.Where(ladder => ladder.skillCategoryType == SkillNodeType.CharacterSkill.ToSkillCategoryType())
            .Take(SkillNodeType.CharacterSkill.ToSkillSlot())
            .Select(ladder => new PlayerCharacterProfileSkillCategories { trustNodeSkillCategoryId = ladder.id, point = 1 });
        Player.CharacterProfiles.Set(new()
        {
            characterProfiles = [new() { characterProfileId = girl.CharacterProfileId, trustRank = 2, characterProfileSkillCategories = [.. trusted] }],
        });
        CharacterDetailDialog.Open(new(girl) { TrainingAvailable = true, MemorialLinkAvailable = true });
    }

    /// The details of another school's captain, as far as the player can see them.
    public static void EnterRival(int school)
    {
        Endings.Begin();
        var exhibition = new Exhibition(CultureInfo.CurrentUICulture.TwoLetterISOLanguageName);
        CharacterDetailDialog.Open(new(Orders.Of(exhibition.Content, exhibition.Schools[exhibition.PlaceOf(school)]).GetCaptain()!.Character));
    }
}
