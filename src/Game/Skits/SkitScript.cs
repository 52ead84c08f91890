/*
 * Reads one row of a skit table, in which characterName and talk hold either spoken text or a
 * command. The tests match these raw strings against the patterns, and the properties beside them
 * take out the captured parts. Nothing is cached, so a change to a field shows at the next read.
 * Selection works on Talk, where the player's names are already filled in, and splits it into a
 * question and its answers.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Quorvin.Characters;

namespace Quorvin.Scene;

/// One row of a skit: a line of dialog, or a command.
public sealed partial class SkitScript
{
    /// What a face command does.
    public enum FaceCommandType { None, Add, Remove }

    /// <summary>
    /// FLAG_ takes at most one word character. In a jump tag, group 1 is the whole flag name, group
    /// 4 the OID digits and group 6 the DELAY digits: "{FLAG_a}{OID_12}{DELAY_3}" gives "FLAG_a",
    /// "12" and "3". The last two parts are optional, but their order is fixed.
    /// </summary>
    public const string
        PlayerTag = "player", UserNameTag = "{_USERNAME}", SchoolNameTag = "{_SCHOOLNAME}", SelectionCommand = "選択肢", FlagPrefix = "FLAG_",
        FlagPattern = FlagPrefix + @"(\w?)", JumpFlagTagPattern = @"{(FLAG_(\w?))}({OID_(\d*)})?({DELAY_(\d*)})?",
        ChangeBgPattern = @"{(BG_\w*)/?(.*)}", FaceSetPattern = @"{FACE_(\w*)/?(.*)}";

    public string characterName = ""; // or a command
    public int profileId; // 0 for people without a picture
    public string face = "";
    public string talk = "";
    public int effect; // a symbol beside the face

    public SkitScript() { }

    /// <summary>
    /// Lets a caller change the text of a copy while the row in the table keeps its own.
    /// </summary>
    public SkitScript(SkitScript source) =>
        (characterName, profileId, face, talk, effect) = (source.characterName, source.profileId, source.face, source.talk, source.effect);

    public bool IsSelectionCommand => characterName == SelectionCommand;
    public bool IsFlagCommand => Flag.IsMatch(characterName);
    public bool IsChangeBgCommand => ChangeBg.IsMatch(talk);
    public bool IsFaceCommand => FaceSet.IsMatch(talk);
    /// <summary>
    /// Jump rows don't count as commands, so callers must test IsJumpFlagTag as well.
    /// </summary>
    public bool IsCommand => IsSelectionCommand || IsFlagCommand || IsChangeBgCommand || IsFaceCommand;

    /// The skit continues at a flag.
    public bool IsJumpFlagTag => JumpFlagTag.IsMatch(talk);

    public string FlagCommandName => IsFlagCommand ? characterName : "";
    public string JumpFlagName => JumpFlagTag.Match(talk).Groups[1].Value;
    public string BgId => ChangeBg.Match(talk).Groups[1].Value;
    public string BgTime => ChangeBg.Match(talk).Groups[2].Value;
    public int FaceId => Number(FaceSet.Match(talk).Groups[1].Value);
    /// <summary>
    /// "{FACE_3/Add}" gives face 3 and Add. Names are case-sensitive, and a missing or unknown one
    /// gives None.
    /// </summary>
    public FaceCommandType FaceType => Enum.TryParse(FaceSet.Match(talk).Groups[2].Value, out FaceCommandType type) ? type : FaceCommandType.None;

    /// Empty for commands.
    public string CharacterName =>
        IsCommand ? ""
        : characterName is PlayerTag or UserNameTag ? Localize.I.Get("AccountSkipper")
        : profileId < 1 ? characterName
        : NameInPicture;

    /// The girl who asks the question of a choice.
    public string Asker => profileId > 0 && Selection.talk != "" ? NameInPicture : "";

    /// <summary>
    /// A profile without a full name also falls through to the art kit.
    /// </summary>
    string NameInPicture => Master.CharacterProfile.Get(profileId)?.FullName ?? NameInArt;

    // Characters who only appear in stories have no profile.
    string NameInArt => CharacterStudio.Game.Kit.Find(PersonIds.Of(profileId)) is not { } person ? ""
        : Localize.I.IsJapanese ? person.Name : person.Latin;

    /// <summary>
    /// Without a user the replacement is null, which removes the tag from the text.
    /// </summary>
    public string Talk => talk.Replace(UserNameTag, Player.User.User?.fullName).Replace(SchoolNameTag, Player.User.User?.FullSchoolName);

    /// The question and the answers of a choice.
    public SelectionScript Selection
    {
        get
        {
            var selection = new SelectionScript();
            // Ids count up from 1 in the order of the lines. "Yes{FLAG_a}{DELAY_3}" as the first
            // answer becomes the text "Yes" with id 1, flag "FLAG_a", a delay of 3 and 0 for the
            // missing OID.
            foreach (string line in Talk.Split('\n'))
                if (JumpFlagTag.Match(line) is { Success: true } tag)
                    selection.AddOption(line.Replace(tag.Value, ""), tag.Groups[1].Value, selection.options.Count + 1, Number(tag.Groups[6].Value),
                        Number(tag.Groups[4].Value));
                else selection.AddTalk(line);
            return selection;
        }
    }

    /// <summary>
    /// Empty, non-numeric and overflowing digits give 0, so optional parts of a tag need no check
    /// of their own.
    /// </summary>
    static int Number(string digits) => int.TryParse(digits, CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>
    /// The anchors keep a name that merely contains a flag from counting as a flag row.
    /// </summary>
    [GeneratedRegex($"^{FlagPattern}$")]
    private static partial Regex Flag { get; }

    [GeneratedRegex(JumpFlagTagPattern)]
    private static partial Regex JumpFlagTag { get; }

    [GeneratedRegex(ChangeBgPattern)]
    private static partial Regex ChangeBg { get; }

    [GeneratedRegex(FaceSetPattern)]
    private static partial Regex FaceSet { get; }
}
