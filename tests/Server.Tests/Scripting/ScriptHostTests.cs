/*
 * Checks the limits of the host that runs game scripts: which modules they reach, how errors are
 * placed, and that endless or greedy scripts end in an exception. Each test builds its own host,
 * whose single module comes from a string. Scripts leave their results in the globals, where the
 * test reads them or calls the functions they defined.
 */
using System.Text;
using Quorvin.Lua;

namespace Quorvin.Scripting;

public class ScriptHostTests
{
    /// <summary>
    /// The loader knows one name and answers null for others, which has to make require fail.
    /// </summary>
    static ScriptHost Host(string module = "") => new(name => name == "play.ball" ? Encoding.UTF8.GetBytes(module) : null);

    [Fact]
    public void Scripts_see_their_modules_and_nothing_of_the_machine()
    {
        var host = Host("return 5");
        // Assigning nil adds nothing to the table, so "seen" stays empty only if none of these
        // names exists.
        host.Run("five = require('play.ball') seen = {} for _, name in ipairs({'io', 'os', 'debug', 'dofile', 'loadfile'}) do seen[#seen + 1] = _G[name] end");
        Assert.Equal(5, host.Globals.Int("five"));
        Assert.Empty(host.Globals.Get<string[]>("seen")!);
        // The file really exists, so require can't fail merely because there is nothing to find.
        string file = Path.Combine(Directory.CreateTempSubdirectory("quorvin-script").FullName, "secret");
        File.WriteAllText(file + ".lua", "return 1");
        Assert.ThrowsAny<Exception>(() => host.Run($"require([[{file}]])"));
        Assert.ThrowsAny<Exception>(() => host.Run("require('secret')"));
    }

    [Fact]
    public void An_error_names_module_and_line()
    {
        var host = Host("function swing()\n  return nobody.bat\nend");
        host.Run("require('play.ball')");
        Assert.Contains("play.ball:2", Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("swing")).Message);
        Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("nowhere"));
        Assert.Equal(3, LuaObject.To<int>(host.Globals.CallPlain("tonumber", "3")));
    }

    [Fact]
    public void An_endless_call_is_stopped_however_it_guards_itself()
    {
        // The loop sits in the module's body, so the limit must also hold while require loads it.
        var host = Host("while true do end");
        Assert.ThrowsAny<Exception>(() => host.Run("require('play.ball')"));
        // "stubborn" catches the stop of "wait" and starts again. It ends only if pcall can't hold
        // the stop back for good.
        host.Run("function wait() while true do end end function stubborn() while true do pcall(wait) end end");
        Assert.StartsWith("chunk:1: ", Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("wait")).Message);
        Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("stubborn"));
    }

    /// <summary>
    /// A case with "{0}" grows by 20,000 repetitions, to strain the parser with deep nesting or
    /// sheer length. The last case swallows its own errors and then raises one, so it fails in any
    /// case and really tests that the process survives.
    /// </summary>
    [Theory]
    [InlineData("{0}", "repeat ")]
    [InlineData("local n local function f() f() {0} end f()", "n = {n, n} ")]
    [InlineData("while true do pcall(require, 'play.ball') end")]
    [InlineData("local text = 'x' while true do text = text .. text end")]
    [InlineData("local t = {} while true do t = {t, t} if #json.encode(t) < 0 then break end end")]
    [InlineData("local list = {} for n = 1, 1e6 do list[n] = -n end table.sort(list)")]
    [InlineData("local t = {} for n = 1, 60 do t = {t} end local function f() pcall(f) pcall(json.encode, t) end f() error('The stack was enough')")]
    public void A_hostile_script_fails_and_nothing_else(string script, string often = "")
    {
        var host = Host("error('Never loaded')");
        host.Run("json = require('json')");
        Assert.Throws<LuaException>(() => host.Run(script.Replace("{0}", string.Concat(Enumerable.Repeat(often, 20_000)))));
        // The same host must still work after the failure.
        host.Run("fine = true");
        Assert.True(host.Globals.Bool("fine"));
    }

    [Fact]
    public void Json_comes_back_as_it_went()
    {
        // The id is 2^53 - 1, at the edge of what a double counts exactly. The empty list must not
        // come back as an empty object.
        const string text = """{"id":9007199254740991,"name":"打者","list":[1,2.5,{"on":true}],"none":[]}""";
        var host = Host();
        host.Run("json = require('json') function again(text) return json.encode(json.decode(text)) end");
        Assert.Equal(text, LuaObject.To<string>(host.Globals.CallPlain("again", text)));
        Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("again", "{"));
    }
}
