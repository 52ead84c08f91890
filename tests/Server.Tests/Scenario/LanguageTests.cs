/*
 * Runs small scripts through the drama language and compares what their steps have said. The
 * constructor gives the machine a few commands that write their arguments into said, and then
 * registers CommandParameter. Start loads a script below a label and makes a state; Run also
 * executes it, insists that there is no error and joins what was said. Tests that expect an error
 * use Start themselves. As said is not emptied in between, a second Run in one test would also
 * return the words of the first.
 */
namespace Quorvin.Dirarorev;

public class LanguageTests
{
    readonly ScriptVM machine;
    readonly List<string> said = [];

    public LanguageTests()
    {
        _ = new TestHost();
        machine = ScriptVM.GetInstance();
        machine.AddCommand("say", (arguments, _) => said.Add(string.Join('|', arguments)));
        machine.AddCommand("text", (arguments, _) => said.Add($"'{arguments[0]}"));
        machine.AddCommand("textSet", (arguments, _) => said.Add(TextFormater.ExtractFromQuotation(arguments[^1], arguments[0], "text")));
        machine.AddCommand("move", (_, _) => { });
        machine.AddCommand("soundPlay", (arguments, _) => said.Add(string.Join(' ', arguments)));
        // Sound parameters of other commands become a soundPlay through this: move says nothing
        // itself, yet with se="se_001" it yields "se=se_001 loop=false".
        new CommandParameter().Register(machine);
    }

    /// <summary>
    /// Commas alone part the arguments, so "c=2 d=3 " stays one and keeps its trailing blank. In
    /// the second case one of the two blanks stood before the remark and the other comes from
    /// joining.
    /// </summary>
    [Theory]
    [InlineData("say a; ;\n// a remark\n# another\n\n  say b=1, c=2 d=3 , e", "a b=1|c=2 d=3 |e")]
    [InlineData("say a /* two\nlines */\nsay b", "a  b")]
    [InlineData("' as it is, with commas", "' as it is, with commas")]
    [InlineData("textSet x, text=\"one, two\", voice=vo_1", "one, two voice=vo_1 loop=false")]
    [InlineData("move target=a, se=\"se_001\"", "se=se_001 loop=false")]
    [InlineData("if 1 == 1\nsay a\nelse\nsay b\nendif\nsay c", "a c")]
    [InlineData("if 1 == 2\nsay a\nelif 2 == 2\nsay b\nelif 3 == 3\nsay c\nelse\nsay d\nendif\nsay e", "b e")]
    [InlineData("if 1 == 2\nif 1 == 1\nsay a\nendif\nelse\nif 1 == 2\nsay b\nelse\nsay c\nendif\nendif\nsay d", "c d")]
    [InlineData("gosub sub\nsay b\nexit\nlabel:sub\nsay a\nreturn", "a b")]
    [InlineData("goto end\nsay a\nlabel:end\nsay b", "b")]
    [InlineData("say a\nexit\nsay b", "a")]
    public void Steps_run_in_the_order_of_the_script(string script, string expected) => Assert.Equal(expected, Run(script));

    /// <summary>
    /// A number does not equal a text that looks like it, as count == "3" shows, and &lt; does not
    /// put texts in order: "Ann" &lt; "Bea" fails. An empty condition counts as not met.
    /// </summary>
    [Theory]
    [InlineData("3 < 10", true)]            // compared as numbers, not as text
    [InlineData("count >= 3", true)]
    [InlineData("count == \"3\"", false)]
    [InlineData("name == \"Ann\"", true)]
    [InlineData("name < \"Bea\"", false)]
    [InlineData("half < 1.5", true)]
    [InlineData("whole < 1.5", true)]
    [InlineData("yes == true", true)]
    [InlineData("yes == 1", true)]
    [InlineData("yes != false", true)]
    [InlineData("", false)]
    public void Conditions_compare_variables_numbers_and_texts(string condition, bool holds)
    {
        using var log = new LogLines();
        string script =
            $"var int count=3\nvar string name=\"Ann\"\nvar float half=0.5\nvar float whole=1.2\nvar bool yes=true\nif {condition}\nsay holds\nendif";
        Assert.Equal(holds ? "holds" : "", Run(script));
    }

    [Fact]
    public void Variables_are_declared_once_and_stand_in_texts()
    {
        using var log = new LogLines(LogLevel.Warning);
        Run("var string name=\"Ann, the first\"\nvar string name=\"Bea\"\nvarSet name=\"Cat\"\nvarSet none=1\nvar int _SELECTION=4\nsay end");
        Assert.Equal("Hello Cat!\n\"{N/A}\"", TextFormater.FormatText("Hello {name}!<br><quote>{nobody}<quote>"));
        // The log was opened before the script ran and the text was formatted, so the five
        // warnings are those of both.
        Assert.Equal(5, log.Lines.Count);
    }

    /// <summary>
    /// Start puts label:start above the script, so its second line is reported as story:3 and a
    /// lone return as story:2.
    /// </summary>
    [Theory]
    [InlineData("say a\ngoto missing", "LABEL not found. 'missing' (story:3)")]
    [InlineData("return", "return point stack is empty. (story:2)")]
    [InlineData("/* a\nremark */ label:round\nsay a\ngoto round", "The script runs in a circle at story:")]
    public void What_cannot_go_on_names_its_line(string script, string error)
    {
        var state = Start(script);
        state.Exec(false);
        Assert.StartsWith(error, state.ErrorDetail);
    }

    [Fact]
    public void A_command_that_is_unknown_or_fails_costs_one_line_in_the_log()
    {
        using var log = new LogLines();
        machine.AddCommand("fail", (_, _) => throw new FormatException("no"));
        // The two bad steps are left out and the script goes on; Run would fail if either of them
        // set an error.
        Assert.Equal("a b", Run("say a\nunknown x=1\nfail\nsay b"));
        Assert.Equal(
            ["COMMAND not found. 'unknown' (story:3)", "'fail' failed: no (story:4)"], log.Lines);
    }

    [Fact]
    public void Dependencies_follow_the_script_that_names_them_once_each()
    {
        using var log = new LogLines();
        // "one" names itself, which must not load it again. Its steps follow those of the story,
        // and those of "two" come after them, hence a b c.
        var scripts = new Dictionary<string, string> { ["one"] = "say b\ndepend: two\ndepend: one", ["two"] = "say c" };
        machine.LoadWithDependency(new ScriptReader("story", "label:start\ndepend: one\ndepend: lost\nsay a"),
            name => scripts.TryGetValue(name, out var text) ? new ScriptReader(name, text) : null);
        machine.CreateState("start").Exec(false);
        Assert.Equal("a b c", string.Join(' ', said));
        Assert.Equal(["The drama uses a script that doesn't exist: lost"], log.Lines);
    }

    string Run(string script)
    {
        var state = Start(script);
        state.Exec(false);
        Assert.Equal("", state.ErrorDetail);
        return string.Join(' ', said);
    }

    VMState Start(string script)
    {
        machine.Load(new ScriptReader("story", "label:start\n" + script));
        return machine.CreateState("start");
    }

    [Fact]
    public void A_translated_line_may_quote_somebody()
    {
        string script = DramaTranslation.Apply("messageWindow speaker=\"みお\"\ntextSet target=talk, text=\"「はい」、と言う。\"",
            [new("She says, \"Yes.\" Again.", "Mio")], out int found);
        // The quotation marks inside the translation must survive being written into the script
        // and read out of it again.
        Assert.Equal((1, "She says, \"Yes.\" Again."), (found, TextFormater.FormatText(TextFormater.ExtractFromQuotation(script, "", "text"))));
        Assert.Contains("speaker=\"Mio\"", script);
    }
}
