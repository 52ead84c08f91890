/*
 * Checks one script and its English texts, and reports each problem with its line. Check removes
 * the comments and passes each line to Read, which tells labels, dependencies, control words and
 * commands apart; LookUp then follows the names in a command to people, pictures, sounds and
 * objects. Objects must be declared above the line that targets them, but jumps are compared with
 * the labels only at the end, because a label may come later. The state is never reset, so an
 * instance serves for one Check.
 */
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Dirarorev;

namespace Quorvin.Pack;

/// Reads a script line by line.
sealed partial class DramaReader(SourceFiles sources, IReadOnlyDictionary<string, Person> people, HashSet<string> cues, string file, Faults faults)
{
    // Automatic reading shows a text for two seconds, at fifty characters a second.
    const int MostSigns = 85;

    /// <summary>
    /// These two names can be a target without being declared in the script.
    /// </summary>
    readonly HashSet<string> labels = [], objects = ["MessageWindowBase", "DirarorevBaseObject"];
    /// <summary>
    /// The character last declared under each name. charaChangeFaceBody is checked with it, as it
    /// refers to the girl by her name.
    /// </summary>
    readonly Dictionary<string, int> girls = [];
    readonly List<(int Line, string Label)> jumps = [];
    readonly List<bool> choices = [];       // whether each text is a choice
    int line, open;         // the current line, and the number of open 'if' commands
    /// <summary>
    /// True after an 'exit' anywhere. The last line can't show this, because it may be the 'return'
    /// of a subroutine.
    /// </summary>
    bool exits;

    void Fault(string what) => faults.Add(file, line, what);

    public void Check()
    {
        string last = "";
        // A comment leaves behind as many line breaks as it contained, so later faults keep their
        // line numbers: one that spans three lines becomes two breaks. This happens before the
        // split, because a comment can cross lines.
        foreach (string source in Comment().Replace(sources.Text(file), match => new('\n', match.Value.Count(sign => sign == '\n'))).Split('\n'))
        {
            // Counted before empty lines are skipped, for the same reason.
            line++;
            string text = TextFormater.FormatLine(source.TrimEnd('\r')).Trim();
            if (text == "") continue;
            last = text;
            Read(text);
        }
        // From here on the current line is the last one, so these faults point to the end of the
        // script. Jumps bring their own line.
        if (!labels.Contains("start")) Fault("there is no label 'start'");
        if (open > 0) Fault("an 'endif' is missing");
        if (!exits || !End().IsMatch(last)) Fault("it does not end with 'exit'");
        CheckEnglish();
        foreach (var (at, label) in jumps)
            if (!labels.Contains(label)) faults.Add(file, at, $"there is no label '{label}'");
    }

    /// <summary>
    /// Fixed forms are tried before the command parser, so a control word is not taken for a
    /// command. Lines that begin with an apostrophe count as notes and match none of the forms.
    /// </summary>
    void Read(string text)
    {
        if (text.Contains("//")) Fault("a line with '//' names no pictures or sounds");
        if (Label().Match(text) is { Success: true } label)
        {
            if (!labels.Add(label.Groups[1].Value)) Fault($"the label '{label.Groups[1].Value}' is there twice");
        }
        else if (Dependency().Match(text) is { Success: true } dependency)
        {
            // 'depend: EpisodeScript/first' is looked up as story/dramas/first.txt.
            if (!sources.Has($"story/dramas/{dependency.Groups[1].Value.Replace("EpisodeScript/", "")}.txt"))
                Fault($"there is no script '{dependency.Groups[1].Value}'");
        }
        else if (Control().Match(text) is { Success: true } control) ReadControl(control.Groups[1].Value, control.Groups[2].Value.Trim());
        else if (text[0] != '\'' && CommandLine.Parse(text) is { } command) ReadCommand(command, text);
        else if (text[0] != '\'') Fault($"'{text}' is no statement");
    }

    void ReadControl(string word, string rest)
    {
        switch (word)
        {
            // The guard applies to both words. With a valid condition no case matches, and the
            // word goes on to the counting below.
            case "if" or "elif" when !Condition().IsMatch(rest): Fault($"'{rest}' is no condition"); break;
            case "goto" or "gosub": jumps.Add((line, rest)); break;
            case "exit": exits = true; break;
        }
        // The three words form one pattern, so the test for 0 applies to each of them. A surplus
        // 'endif' is reported and leaves the count at 0, so it never becomes negative.
        if (word == "if") open++;
        else if (word is "elif" or "else" or "endif" && open == 0) Fault($"'{word}' without 'if'");
        else if (word == "endif") open--;
    }

    void ReadCommand(CommandLine command, string text)
    {
        if (DramaCommands.KeysOf(command.Name) is not { } keys)
        {
            Fault($"there is no command '{command.Name}'");
            return;
        }
        if (text.Count(sign => sign == '"') % 2 == 1) Fault("a quotation has no end");
        // Quotations are emptied first, because signs inside a text would look like syntax:
        // text="a=b" would fall into three parts. LookUp still gets the full values.
        foreach (string argument in CommandLine.Parse(Quotation().Replace(text, "\"\""))!.Arguments)
            if (argument.Split('=') is not [var key, _])
            {
                // No '=' means a single word, and more than one suggests two arguments in one:
                // 'x=1 y=2' falls into three parts.
                if (!keys.Contains("*")) Fault(argument.Contains('=') ? $"a comma is missing in '{argument}'" : $"'{argument}' has no key");
            }
            else if (!keys.Contains(key) && !keys.Contains("*")) Fault($"'{command.Name}' has no '{key}'");
        // A value that can't be read becomes a fault of this line, and the rest of the script is
        // still checked.
        try { LookUp(command.Name, new(command.Arguments), text); }
        catch (FormatException e) { Fault(e.Message); }
    }

    /// <summary>
    /// Declares the objects that a command creates and looks up what it names. Most cases go on to
    /// the test of the target at the end, so a declaration must be stored before that.
    /// </summary>
    void LookUp(string command, Arguments arguments, string text)
    {
        switch (command)
        {
            case "chara":
                int id = arguments.Int("charaId");
                if (!people.ContainsKey(PersonIds.Of(id))) Fault($"there is no character {arguments.Text("charaId")}");
                objects.Add(arguments.Target);
                // A later 'chara' with the same name replaces the girl.
                girls[arguments.Target] = id;
                LookUpBody(id, arguments);
                break;
            case "charaChangeFaceBody" when girls.TryGetValue(arguments.Target, out int girl): LookUpBody(girl, arguments); break;
            case "text" or "sprite" or "spriteEmpty" or "mask" or "prefab" or "prefabBG" or "textFlex" or "situationCard":
                objects.Add(arguments.Target);
                if (arguments.Has("file")) LookUpFile(arguments.Path("file"));
                return;
            case "messageWindow":
                // With 0 there is no face to compare. Any other number must belong to a known
                // person whose name is exactly that of the speaker.
                if (arguments.Int("thumbnailId") is not 0 and var face
                    && (!people.TryGetValue(PersonIds.Of(face), out var person) || person.Name != arguments.Path("speaker")))
                    Fault($"the face {face} is not {arguments.Path("speaker")}");
                // The result is not needed; only a FormatException from this call would matter,
                // which ReadCommand reports.
                ScriptedShot.WithFace(new(""), arguments.Path("faceId", "01"));
                break;
            // Numbers are padded to three digits: 7 is looked up as bgm_007.
            case "playBgm" when !cues.Contains($"bgm_{arguments.Int("bgmNo"):D3}"): Fault($"there is no music {arguments.Text("bgmNo")}"); break;
            case "playSe" when !cues.Contains($"se_{arguments.Int("seNo"):D3}"): Fault($"there is no sound {arguments.Text("seNo")}"); break;
            case "textSet":
                // Added even if the text turns out to be wrong, because the English rows are
                // matched by position.
                choices.Add(false);
                CheckText(TextFormater.ExtractFromQuotation(text, arguments.Text("text"), "text"), isChoice: false);
                break;
            case "selector":
                // The texts must be exactly those from 1 to num, which is 2 if it isn't given:
                // then a missing text2 is a fault, and so is a text3.
                for (int i = 1; i <= 4; i++)
                    if (arguments.Has($"text{i}") != i <= arguments.Int("num", 2)) Fault($"'num' and 'text{i}' do not agree");
                    else if (arguments.Has($"text{i}"))
                    {
                        choices.Add(true);
                        CheckText(arguments.Path($"text{i}"), isChoice: true);
                    }
                break;
        }
        if (arguments.Has("target") && !objects.Contains(arguments.Target)) Fault($"nothing is called '{arguments.Target}'");
    }

    void LookUpBody(int girl, Arguments arguments)
    {
        var shot = ScriptedShot.Of(girl, arguments.Path("bodyId"), arguments.Path("faceId"));
        if (!sources.Has($"art/characters/parts/bust/bodies/{shot.Outfit}.{shot.Pose}.svg")) Fault($"there is no picture of {shot.Outfit} {shot.Pose}");
    }

    /// <summary>
    /// Tries three kinds of path in turn: close-ups and moments, things, and finally backgrounds or
    /// other pictures. The first two return, so their paths are never tried as a background.
    /// </summary>
    void LookUpFile(string path)
    {
        // CloseUp_anna_throw_day_uniform needs the person anna and the picture throw.uniform.svg;
        // the part between pose and outfit is not checked.
        if (CloseUp().Match(path) is { Success: true } action)
        {
            if (!people.ContainsKey(action.Groups[1].Value)) Fault($"there is no character {action.Groups[1].Value}");
            if (!sources.Has($"art/characters/parts/closeup/{action.Groups[2].Value}.{action.Groups[3].Value}.svg"))
                Fault($"there is no close-up {action.Groups[2].Value}");
            return;
        }
        if (Thing().Match(path) is { Success: true } thing)
        {
            string wanted = thing.Groups[1].Value;
            if (!sources.Has($"layouts/{path}.xml") && StoryTemplates.PictureOf(wanted, name => sources.Has($"art/{name}.svg")) == null)
                Fault($"there is no picture of '{wanted}'");
            return;
        }
        // Episode/Prefab/BG_school_yard becomes the place school-yard.
        string place = path.Replace("Episode/Prefab/BG_", "").Replace('_', '-');
        // A place without a picture for the season falls back to the general one:
        // school-yard-spring becomes school-yard.
        if (!sources.Has($"art/ui/backgrounds/{place}.svg")) place = Season().Replace(place, "");
        // The full path is tried as well, as a layout, an SVG and a PNG, for pictures that are no
        // backgrounds.
        if (!sources.Has($"art/ui/backgrounds/{place}.svg") && !sources.Has($"layouts/{path}.xml") && !sources.Has($"art/{path}.svg")
            && !sources.Has($"art/{path}.png"))
            Fault($"there is no picture '{path}'");
    }

    // The window has room for three lines, a choice for one. Wide characters count twice as much as Latin ones.
    void CheckText(string text, bool isChoice, bool isEnglish = false, string? where = null, int at = 0)
    {
        // With 'where' the fault belongs to the English table and its row, otherwise to the
        // current line of the script.
        void Wrong(string what) => faults.Add(where ?? file, where == null ? line : at, what);

        // The names are not known here, so each is measured with a fixed length, such as 7 wide
        // signs or 12 Latin ones for the user.
        string[] rows = text.Replace("{_USERNAME}", isEnglish ? new('U', 12) : new('監', 7)).Replace("{_SCHOOLNAME}", isEnglish ? new('S', 26) : new('校', 8))
            .Split("<br>");
        // Counted in Latin widths: 72 is room for 36 wide signs in a row, and 28 for 14.
        int longest = isChoice ? 28 : isEnglish ? 78 : 72;
        if (text == "") Wrong("there is no text");
        if (text.Contains('=') || isChoice && text.AsSpan().ContainsAny(",{}<>")) Wrong($"'{text}' has signs that belong to the language");
        // Signs from U+1100 on count as two, so 'abc監' is 5 wide. The typing limit below counts a
        // break after each row, even the last, and the + 1 makes up for that: one row may have 85
        // signs, three rows 83 together.
        if (rows.Length > (isChoice ? 1 : 3) || rows.Any(row => row.Sum(sign => sign < 0x1100 ? 1 : 2) > longest)) Wrong($"'{text}' is too long");
        else if (!isChoice && rows.Sum(row => row.Length + 1) > MostSigns + 1) Wrong($"'{text}' takes too long to type: split it");
        // The last row is left out because no break follows it. 'He ran. The' at the end of an
        // earlier row is reported.
        if (isEnglish && rows.SkipLast(1).Any(LonelyWord().IsMatch)) Wrong($"'{text}' breaks after the first word of a sentence");
    }

    /// The texts of the other language are in the order of the script.
    void CheckEnglish()
    {
        // A script without this table is accepted, so a translation is optional.
        string path = Path.ChangeExtension(file, ".en.csv");
        if (!sources.Has(path)) return;
        // Rows and texts are paired by position up to the end of the shorter list, which is why
        // choices must keep the order of the script.
        foreach (var (row, isChoice) in new Table(sources, path, new()).Rows.Zip(choices)) CheckText(row.Fields[1], isChoice, isEnglish: true, path, row.Line);
    }

    /// <summary>
    /// The groups are the person, the pose and the outfit. Two more parts may follow at the end and
    /// are ignored.
    /// </summary>
    [GeneratedRegex(@"^Episode/Prefab/(?:CloseUp|Moment)_([a-z0-9]+)_([a-z-]+)_[a-z]+_([a-z]+)(?:_[a-z]+_[a-z0-9-]+)?$")]
    private static partial Regex CloseUp();

    [GeneratedRegex(@"^Episode/Prefab/Thing_([\w-]+)$")]
    private static partial Regex Thing();

    [GeneratedRegex("-(spring|summer|autumn)$")]
    private static partial Regex Season();

    /// <summary>
    /// Singleline lets the dot cross line breaks, and the lazy star stops at the first end sign, so
    /// two comments don't swallow the text between them.
    /// </summary>
    [GeneratedRegex(@"/\*.*?\*/", RegexOptions.Singleline)]
    private static partial Regex Comment();

    [GeneratedRegex(@"^label:\s*([a-zA-Z]\w*)$")]
    private static partial Regex Label();

    [GeneratedRegex(@"^depend:\s*([\w./]+)$")]
    private static partial Regex Dependency();

    /// <summary>
    /// The word boundary keeps longer names that begin with such a word from matching.
    /// </summary>
    [GeneratedRegex(@"^(if|elif|else|endif|goto|gosub|return|exit)\b(.*)$")]
    private static partial Regex Control();

    /// Subroutines may come after the end of the story.
    [GeneratedRegex(@"^(exit|return|goto\b.*)$")]
    private static partial Regex End();

    /// <summary>
    /// Finds the end of a sentence, a space and then a single word that doesn't end a sentence
    /// itself.
    /// </summary>
    [GeneratedRegex("""[.!?]["')]* [^ ]*[^ .!?"')]$""")]
    private static partial Regex LonelyWord();

    /// <summary>
    /// Allows one comparison of two plain values, as in 'trust &gt;= 3'. A name alone, a negative
    /// number or two joined comparisons don't match.
    /// </summary>
    [GeneratedRegex("""^(\d+\.\d+|\w+|"\w+")\s?(<=|>=|==|!=|<|>)\s?(\d+\.\d+|\w+|"\w+")$""")]
    private static partial Regex Condition();

    /// <summary>
    /// A quotation ends at the next quotation mark; there is no way to escape one.
    /// </summary>
    [GeneratedRegex("\"[^\"]*\"")]
    private static partial Regex Quotation();
}
