/*
 * Compiles script text into a flat list of steps, which VMState runs by index. Load reads line by
 * line and turns each command into a closure; blocks are read by recursive calls on the same
 * reader, each of which ends at its "endif". Conditions and branches become relative jumps whose
 * distance is filled in once the block is loaded. Commands with the suffix "_BS" go to a second
 * list, which runs by the time of the music. Command names are looked up only when a step runs, so
 * commands may be registered after loading.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Quorvin.Dirarorev;

/// The steps of one drama, from its script and all scripts that it depends on.
public sealed partial class ProgramData
{
    const string TextCommand = "text", BgmSyncSuffix = "_BS", ElapsedTime = "bgmElapsedTime=", EndBgmSync = "endBgmSync", SoundCommand = "soundPlay";

    /// <summary>
    /// Labels and jumps refer to positions in this list, so steps may only be added at its end.
    /// </summary>
    public List<Program> ProgramList { get; } = [];

    /// Steps that run at a certain time of the music.
    public List<Program> SyncedProgramList { get; } = [];

    /// The times in milliseconds.
    public List<float> BgmElapsedTimeList { get; } = [];
    /// <summary>
    /// The index of the step that follows the label. For a label at the end of the list this is its
    /// count, where a drama ends.
    /// </summary>
    public Dictionary<string, int> Labels { get; } = [];
    /// <summary>
    /// ScriptVM.LoadWithDependency goes through this list while loading adds to it. Each name is
    /// kept once, or scripts that depend on each other would load forever.
    /// </summary>
    public List<string> Depends { get; } = [];

    /// Adds the steps of a script, or of a block in it, and returns their number.
    public int Load(TextReader script)
    {
        int first = ProgramList.Count;
        while (script.ReadLine() is { } source)
        {
            // Indentation has to go first, as the patterns below and CommandLine.Parse only match
            // at the start of the line.
            string line = TextFormater.FormatLine(source).TrimStart();
            if (Label().Match(line) is { Success: true } label) AddLabel(label.Groups[1].Value);
            else if (Dependency().Match(line) is { Success: true } dependency)
            {
                if (!Depends.Contains(dependency.Groups[1].Value)) Depends.Add(dependency.Groups[1].Value);
            }
            else if (Control().Match(line) is { Success: true } control)
            {
                string word = control.Groups[1].Value, rest = control.Groups[2].Value;
                // Ends the call that AddBlock or AddBranch made for this block, not the whole
                // script.
                if (word == "endif") return ProgramList.Count - first;
                // The length covers this branch and its closing jump, but not the later branches,
                // so a false condition lands on the first step of the next one.
                if (word is "elif" or "else") return AddBranch(script, word == "elif" ? rest : null) - first;
                AddControl(script, word, rest);
            }
            else if (line.StartsWith('\'')) AddInvocation(script, TextCommand, [line[1..]]);
            else if (CommandLine.Parse(line) is { } command) AddCommand(script, command, line);
        }
        // Goes over the whole list, since a dependency or a block adds to steps that are already
        // there.
        for (int i = 0; i < ProgramList.Count; i++) ProgramList[i].number = i;
        return ProgramList.Count - first;
    }

    void AddControl(TextReader script, string word, string rest)
    {
        switch (word)
        {
            case "goto": Add(script, (state, _) => state.Goto(rest, isStep: true)); break;
            // Stores the index of this step itself. After "return" the loop in VMState.Exec moves
            // on to the step behind it.
            case "gosub": Add(script, (state, _) => state.Gosub(rest)); break;
            case "return": Add(script, (state, _) => state.Return()); break;
            case "exit": Add(script, (state, _) => Exit(state)); break;
            case "if": AddBlock(script, rest); break;
        }
    }

    void AddBlock(TextReader script, string condition)
    {
        // The condition must be added before its block, when the length is still unknown.
        var length = AddCondition(script, condition);
        length(Load(script));
    }

    /// Starts another branch. The last step of the previous one has to skip all later branches. Returns that step's action.
    int AddBranch(TextReader script, string? condition)
    {
        // Added before the length of the previous branch is taken, so it belongs to that branch.
        // With "if, A, else, B, endif" the condition is step 0, A is 1, this jump is 2 and B is 3.
        // The condition gets the distance 2 and the jump 1; Exec adds one more to each, which
        // leads to B and to the end, 4.
        var over = AddJump(script);
        int end = ProgramList.Count;
        // Either call reads up to the one "endif" that closes the whole chain.
        if (condition == null) Load(script);
        else AddBlock(script, condition);
        over(ProgramList.Count - end);
        return end;
    }

    void AddLabel(string name)
    {
        // The first label of a name stays valid.
        if (!Labels.TryAdd(name, ProgramList.Count)) Log.Error($"The drama has the label '{name}' twice");
    }

    static void Exit(VMState state)
    {
        if (DirarorevManager.I is { rootObject: { } root } && root.Alive()) DirarorevManager.I.MainScene?.HideControls();
        state.Exit();
        CoreDebug.Log("EXIT");
    }

    Program Add(TextReader script, Action<VMState, Program> command, bool synchronised = false)
    {
        // The place is read now, because the reader moves on to later lines.
        var program = new Program { theCommand = command, Place = (script as ScriptReader)?.Place ?? "" };
        (synchronised ? SyncedProgramList : ProgramList).Add(program);
        return program;
    }

    /// The length of the block isn't known yet. The returned action sets it.
    Action<int> AddJump(TextReader script)
    {
        // The step and the returned action share this variable, so a distance set later still
        // reaches the step.
        int distance = 0;
        Add(script, (state, _) => state.RelativeJump(distance));
        return length => distance = length;
    }

    Action<int> AddCondition(TextReader script, string text)
    {
        var condition = Condition.Parse(text);
        int distance = 0;
        Add(script, (state, program) =>
        {
            if (!condition.Holds(state, program)) state.RelativeJump(distance);
        });
        return length => distance = length;
    }

    void AddCommand(TextReader script, CommandLine command, string line)
    {
        // Noted on loading already, not when the command runs. The asset loader then leaves its
        // loading screen open for the drama to close.
        if (command.Name == "loadingShow" && DirarorevManager.I is { } manager) manager.HasLoadingShowCommand = true;
        string[] arguments = command.Arguments;
        // Commas in quoted texts have split these into several arguments.
        if (command.Name is "textSet" or "varSet" || line.Contains("var string"))
        {
            string whole = TextFormater.RemoveSpaceOnHeadTail(line);
            arguments = [.. arguments, GameDefine.isDebugBuild ? $"<color=#00000000>{whole}</color>" : whole];
        }
        AddInvocation(script, command.Name, arguments);
    }

    void AddInvocation(TextReader script, string name, string[] arguments)
    {
        bool synchronised = name.EndsWith(BgmSyncSuffix, StringComparison.Ordinal);
        if (synchronised)
        {
            name = name == EndBgmSync + BgmSyncSuffix ? EndBgmSync : name.Replace(BgmSyncSuffix, "");
            // Times and synchronized steps belong together by index. Without a time the lists
            // differ in length and VMState.ExecBgmSync refuses to run. An unreadable time counts
            // as 0.
            if (Array.Find(arguments, argument => argument.Contains(ElapsedTime)) is { } time)
                BgmElapsedTimeList.Add(float.TryParse(time.Replace(ElapsedTime, ""), CultureInfo.InvariantCulture, out float start) ? start : 0);
        }
        Add(script, (state, program) => Invoke(state, program, name, arguments), synchronised);
        AddSound(script, name, arguments);
    }

    static void Invoke(VMState state, Program program, string name, string[] arguments)
    {
        CoreDebug.Log($"{program.number}> {name}\n{string.Concat(arguments.Select(argument => argument + ", "))}");
        if (state.GetCommand(name) is { } command) Call(state, command, name, arguments, program);
        else CoreDebug.LogError($"COMMAND not found. '{name}'");
    }

    // An error in a command must not stop the story.
    static void Call(VMState state, CommandDelegate command, string name, string[] arguments, Program program)
    {
        try { command(arguments, program); }
        catch (Exception e)
        {
            // The command may have set the lock before it failed, and Exec would stop at it.
            state.Lock = false;
            CoreDebug.LogError($"'{name}' failed: {e.Message}");
        }
    }

    /// The voice of a text and the sound of a movement are separate steps.
    void AddSound(TextReader script, string name, string[] arguments)
    {
        string kind = "", value = "", cause = name;
        // The last "voice" counts for a text, but the first "se" for a movement.
        if (name == "textSet") (kind, value, cause) = ("voice", Values("voice").LastOrDefault(""), "textSet voice");
        else if (CommonDef.IsCommandTween(name)) (kind, value) = ("se", Values("se").FirstOrDefault(""));
        if (value == "") return;

        string[] sound = [$"{kind}={value}", "loop=false"];
        Add(script, (state, program) =>
        {
            CoreDebug.Log($"{program.number}> soundPlay({cause})\n{string.Join(", ", sound)}");
            // Unlike an unknown command in Invoke, which is only logged, this sets an error that
            // ends the drama.
            if (state.GetCommand(SoundCommand) is { } command) Call(state, command, SoundCommand, sound, program);
            else state.SetError($"COMMAND not found. '{SoundCommand}'");
        });

        // Only arguments with exactly one "=" count, and their values lose the quotes.
        IEnumerable<string> Values(string key) =>
            from argument in arguments
            let pair = argument.Split('=')
            where pair.Length == 2 && pair[0] == key
            select TextFormater.FormatPath(pair[1]);
    }

    /// <summary>
    /// In these patterns \G stands for the start of the line, so a keyword further on doesn't
    /// count.
    /// </summary>
    [GeneratedRegex(@"\Glabel:\s*([a-zA-Z]\w*)")]
    private static partial Regex Label();

    [GeneratedRegex(@"\Gdepend:\s*([\w./]+)")]
    private static partial Regex Dependency();

    [GeneratedRegex(@"\G(if|elif|else|endif|goto|gosub|return|exit)(?:\s+(.*))?")]
    private static partial Regex Control();
}
