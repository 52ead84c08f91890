/*
 * ReplaceMasterText finds each tag and replaces it with what GetMasterText reads from the card's
 * master data. Plain values come from a card created at level 1 or, with the prefix "levelmax", at
 * its highest level; skill texts take their own path through GetSkillText. Nothing here throws on
 * a malformed number: the tag turns into an empty string or a dash.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Quorvin.GUI;

/// Replaces references to cards in notices, such as "<master=1001@fullname>".
public static partial class UiTextHelper
{
    const string None = "-";

    [GeneratedRegex("<master=([0-9]*)@(.*?)>")]
    private static partial Regex MasterTextTag { get; }

    /// <summary>
    /// The pattern also accepts a tag without digits, and a number may exceed an int. Both fail to
    /// parse, and the tag vanishes from the text.
    /// </summary>
    public static string ReplaceMasterText(string target) => MasterTextTag.Replace(target, tag =>
        int.TryParse(tag.Groups[1].Value, CultureInfo.InvariantCulture, out int id) ? GetMasterText(id, tag.Groups[2].Value) : "");

    /// Empty when there is no such card or parameter.
    static string GetMasterText(int characterId, string paramType)
    {
        if (Master.Character.Get(characterId) is not { } row) return "";
        string param = paramType.ToLowerInvariant();
        var card = row.CreateCharacter(1);
        // Comes before the check for "levelmax", so a skill parameter never reaches the switch
        // below.
        if (param.Contains("skill")) return GetSkillText(card, param);
        string value = param;
        if (param.StartsWith("levelmax"))
        {
            // "levelmaxpower" becomes "power", read from a card at its highest level that is
            // marked as hall of fame.
            value = param["levelmax".Length..];
            card = row.CreateCharacter(row.GetMaxLevel(true));
            card.isHallOfFame = true;
        }
        var profile = row.GetCharacterProfile();
        return value switch
        {
            "fullname" => profile?.FullName ?? "",
            "asknownas" => row.asKnownAs,
            "cv" => profile?.cvActor ?? "",
            "rarity" => row.Rarity.ToString(),
            "meet" => $"{card.FielderStatus?.meet}",
            "power" => $"{card.FielderStatus?.power}",
            "agility" => $"{card.FielderStatus?.agility}",
            "defence" => $"{card.FielderStatus?.defence}",
            "ballspeed" => card.PitcherStatus is { } pitcher ? $"{pitcher.ballSpeed}" : None,
            "accuracy" => card.PitcherStatus is { } pitcher ? $"{pitcher.accuracy}" : None,
            "stamina" => card.PitcherStatus is { } pitcher ? $"{pitcher.stamina}" : None,
            _ => "",
        };
    }

    // Accepts "skilltitle:50" or "skilldetail:50".
    static string GetSkillText(Model.Character card, string param)
    {
        // "skilltitle:50" splits into "skilltitle" and 50; further parts after a second colon are
        // ignored.
        if (param.Split(':') is not [var what, var number, ..] || !int.TryParse(number, CultureInfo.InvariantCulture, out int skillId)) return None;
        card.SkillInitAll();
        card.ReplaceToLevelMaxSkills();
        // The id is looked up after the skills have been replaced, and only among those of this
        // card. Any other id gives a dash.
        if (card.AllSkills.Find(held => held.skillId == skillId)?.SkillMaster is not { } skill) return None;
        return what.Contains("skilltitle") ? skill.title : what.Contains("skilldetail") ? skill.description : None;
    }
}
