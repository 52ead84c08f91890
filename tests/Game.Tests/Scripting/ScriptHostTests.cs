/*
 * Runs small Lua chunks in a `ScriptHost` and checks what they can reach, how errors name their
 * place, that endless loops end and that JSON survives a round trip. The tests build their hosts
 * through `Host`, whose lookup serves one module text as play.ball and null for other names.
 * Results come back through `Globals`, either as values that a chunk has left there or from a
 * global function called by name.
 */
using System.Text;

namespace Quorvin.Scripting;

public class ScriptHostTests
{
    static ScriptHost Host(string module = "") => new(name => name == "play.ball" ? Encoding.UTF8.GetBytes(module) : null);

    [Fact]
    public void Scripts_see_their_modules_and_nothing_of_the_machine()
    {
        var host = Host("return 5");
        // Assigning nil to a table slot adds nothing in Lua, so `seen` stays empty only if all
        // five names are absent from the globals.
        host.Run("five = require('play.ball') seen = {} for _, name in ipairs({'io', 'os', 'debug', 'dofile', 'loadfile'}) do seen[#seen + 1] = _G[name] end");
        Assert.Equal(5, host.Globals.Int("five"));
        Assert.Empty(host.Globals.Get<string[]>("seen")!);
        string file = Path.Combine(Directory.CreateTempSubdirectory("quorvin-script").FullName, "secret");
        File.WriteAllText(file + ".lua", "return 1");
        // The file really exists with its .lua ending, so a `require` that searched the disk by
        // path would succeed here.
        Assert.ThrowsAny<Exception>(() => host.Run($"require([[{file}]])"));
        Assert.ThrowsAny<Exception>(() => host.Run("require('secret')"));
    }

    [Fact]
    public void An_error_names_module_and_line()
    {
        // `nobody` is nil and is indexed on the second line of the module, hence play.ball:2
        // below.
        var host = Host("function swing()\n  return nobody.bat\nend");
        host.Run("require('play.ball')");
        Assert.Contains("play.ball:2", Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("swing")).Message);
        Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("nowhere"));
        Assert.Equal(3, LuaObject.To<int>(host.Globals.CallPlain("tonumber", "3")));
    }

    [Fact]
    public void An_endless_call_is_stopped_however_it_guards_itself()
    {
        var host = Host("while true do end");
        Assert.ThrowsAny<Exception>(() => host.Run("require('play.ball')"));
        // `pcall` catches an ordinary error and the outer loop would call `wait` again, so the
        // stop has to get through `pcall` to end `stubborn`.
        host.Run("function wait() while true do end end function stubborn() while true do pcall(wait) end end");
        Assert.StartsWith("chunk:1: ", Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("wait")).Message);
        Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("stubborn"));
    }

    [Fact]
    public void Json_comes_back_as_it_went()
    {
        // The number is 2^53 - 1, where a double is still exact. Comparing the text also demands
        // the same key order, and that the empty list doesn't turn into an object.
        const string text = """{"id":9007199254740991,"name":"打者","list":[1,2.5,{"on":true}],"none":[]}""";
        var host = Host();
        host.Run("json = require('json') function again(text) return json.encode(json.decode(text)) end");
        Assert.Equal(text, LuaObject.To<string>(host.Globals.CallPlain("again", text)));
        Assert.ThrowsAny<Exception>(() => host.Globals.CallPlain("again", "{"));
    }
}
