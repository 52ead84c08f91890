/*
 * Runs short Lua scripts on a fresh machine and compares their results, or the message of their
 * error, as text. Run wraps a script in a function and packs what it returns, so that several
 * results and nils can be compared in one string. PCall runs the same script under the script's
 * own pcall, which shows that an error reads alike whether C# or Lua catches it.
 */
using Quorvin.Lua;

namespace Quorvin.Scripting;

public class LuaTests
{
    static string Run(string script)
    {
        // The script starts on the first line of the chunk, so its line numbers stay true in error
        // messages. The line break before "end" closes a comment with which a script may finish.
        // select('#') counts nils too, which the length of the table wouldn't do reliably.
        var results =
            new LuaMachine().Load($"local function all() {script}\nend local function pack(...) return {{ n = select('#', ...), ... }} end return pack(all())",
                "test").Call().Table!;
        // Reading by number up to n keeps nils in the middle and at the end: count(nil, 5, nil)
        // gives "3 nil 5 nil".
        return string.Join(' ', Enumerable.Range(1, (int)results["n"].Number).Select(n => results[n]));
    }

    /// <summary>
    /// Expected results are joined by spaces. Powers bind tighter than a minus and group from the
    /// right, so -2 ^ 2 is -4 and 2 ^ 3 ^ 2 is 512, while a remainder takes the sign of its
    /// divisor. The text "1122x31041526" is the pairs 1-1, 2-2, x-3 and 10-4, then 1-5 and 2-6 from
    /// ipairs, which stops at nil. Lua itself promises no order for pairs, but this case holds the
    /// machine to one.
    /// </summary>
    [Theory]
    // Arithmetic and operator precedence
    [InlineData("return 1 + 2 * 3 ^ 2, -2 ^ 2, 2 ^ 3 ^ 2, 7 // 2, -7 % 3, 7 % -3, 1 .. 2 .. 'x'", "19 -4 512 3 2 -2 12x")]
    [InlineData("return 0x1F, 1e3, .5, 2^53, 1 / 3, -7 // 2", "31 1000 0.5 9007199254740992 0.33333333333333 -4")]
    [InlineData("local nan = 0 / 0 return nan == nan, nan < 1, nan >= 1, not (nan <= 1), 1 < 2 == true, 'a' < 'b'", "false false false true true true")]
    [InlineData("return nil or false, false and 1, nil == false, 1 and 2 or 3, nil and 2 or 3, true and false or 'x', #'text'", "false false false 2 3 x 4")]
    // Variables
    [InlineData("local a, b, c = 1, 2 a, b = b, a local d = a do local a = 9 d = d + a end return a, b, c == nil, d", "2 1 true 11")]
    [InlineData("local t, i = {}, 1 i, t[i] = i + 1, 20 return i, t[1], t[2] == nil", "2 20 true")]
    [InlineData("local list = {} for i = 1, 3 do list[i] = function() i = i + 10 return i end end return list[1](), list[1](), list[2]()", "11 21 12")]
    [InlineData("local n = 0 local function up() n = n + 1 return n end up() up() local function fact(k) return k < 2 and 1 or k * fact(k - 1) end return n, fact(5)", "2 120")]
    // Results and arguments
    [InlineData("local function two() return 1, 2 end local function none() end return ({ two(), two() })[3], #{ (two()) }, #{ none() }, two()", "2 1 0 1 2")]
    [InlineData("local function count(...) return select('#', ...), ... end return count(nil, 5, nil)", "3 nil 5 nil")]
    [InlineData("local function add(a, b, c) return a + (b or 10) + (c or 100) end local function two() return 1, 2 end return add(1), add(two()), add(two(), 5), add(1, 2, 3, 4)", "111 103 106 6")]
    [InlineData("local function many(a, b, c, d, e, f, g, h) return h, a end return many(1, 2, 3, 4, 5, 6, 7, 8)", "8 1")]
    // Loops
    [InlineData("local s = '' for i = 3, 1, -1 do s = s .. i end for i = 1, 0 do s = 'x' end for i = 1, 2, 0.5 do s = s .. i end return s", "32111.52")]
    [InlineData("local n = 0 while true do n = n + 1 if n == 5 then break end end repeat local done = n > 7 n = n + 1 until done return n", "9")]
    [InlineData("local s = '' for k, v in pairs({ 1, 2, x = 3, [10] = 4, y = nil }) do s = s .. k .. v end for i, v in ipairs({ 5, 6, nil, 7 }) do s = s .. i .. v end return s", "1122x31041526")]
    [InlineData("local t = { 1, 2, 3, a = 1, b = 2 } for k in pairs(t) do t[k] = nil end return next(t) == nil, #t", "true 0")]
    [InlineData("local t, n, k = { a = 1, [3] = 2 }, 0 t[1], t[2], t[5] = 1, 1, 1 t[3] = nil k = next(t) while k do t[k] = nil n = n + 1 k = next(t, k) end return n, next(t) == nil", "4 true")]
    // Tables
    [InlineData("local t = {} t[3] = 'c' t[2] = 'b' t[1] = 'a' t[#t + 1] = 'd' t[2.0] = 'B' return #t, table.concat(t), t[2], t[0], t.x", "4 aBcd B nil nil")]
    [InlineData("local t = { 'b', 'a' } table.insert(t, 1, 'c') table.insert(t, 'd') table.sort(t) return table.remove(t), table.remove(t, 1), table.concat(t, ',')", "d a b,c")]
    [InlineData("local key = 'x' .. 1 local t = { x1 = 1, [key .. 'y'] = 2 } t[key] = t[key] + 5 t.x1y = t.x1y + 5 return t.x1, t[key .. 'y']", "6 7")]
    [InlineData("local Base = { name = 'base' } Base.__index = Base function Base:who() return self.name end local Own = setmetatable({}, Base) Own.__index = Own local it = setmetatable({}, Own) local a = it:who() it.name = 'it' Base.late = 1 return a, it:who(), it.late, it.none", "base it 1 nil")]
    [InlineData("local n = 0 local function c() n = n + 1 return n end local t = { c(), x = c(), [9] = c(), c() } return t[1], t.x, t[9], t[2]", "1 2 3 4")]
    [InlineData("local t = {} t.__index = t setmetatable(t, t) t.a = 1 return t.a, t.b, t['c']", "1 nil nil")]
    [InlineData("local t = { 'a' } table.insert(t, nil) return #t, table.concat({ 1, 2, 3 }, '-', 2), table.unpack({ 1, 2, 3 }, 2)", "1 2-3 2 3")]
    [InlineData("local t = { 'a' } t[3] = 'c' table.insert(t, 1, 'b') return t[1], t[2], t[3]", "b a c")]
    // Texts
    [InlineData("return '\\u{1F600}\\x41\\066' == '😀AB', 1e100, 1 / 0, 2 ^ 70", "true 1e+100 inf 1.1805916207174e+21")]
    [InlineData("return 'a\\tb\\65\\'', [[\nx]], [==[]]]==], ('text'):sub(2, -2), string.find('a.b', '.', 1, true)", "a\tbA' x ]] ex 2 2")]
    [InlineData("-- one\n--[[ two\n]] return 1 --[==[ three ]==]", "1")]
    public void Scripts_mean_what_they_mean_elsewhere(string script, string results) => Assert.Equal(results, Run(script));

    [Theory]
    [InlineData("local a\nreturn a.b", "test:2: nil has no field 'b'")]
    [InlineData("local a = {}\na.b.c = 1", "test:2: nil can't have a field 'c'")]
    [InlineData("return 1 +\n{}", "test:2: A number was expected, not table")]
    [InlineData("\nnowhere()", "test:2: nil can't be called")]
    [InlineData("\nerror('Out')", "test:2: Out")]
    [InlineData("\nreturn math.floor('x')", "test:2: A number was expected, not x")]
    [InlineData("local a, b = 1, 'x' return a < b", "test:1: number and string can't be compared")]
    [InlineData("local function deeper() return 1 + deeper() end return deeper()", "test:1: Functions call each other without end")]
    [InlineData("\nif x then", "test:3: 'end' was expected, not 'the end'")]
    [InlineData("break", "test:1: Nothing to break here")]
    [InlineData("return 'x", "test:1: A text has no end")]
    public void Errors_name_their_place(string script, string message)
    {
        // Run both loads and calls, so errors of syntax and errors while running arrive here as
        // the same exception type.
        Assert.Equal(message, Assert.Throws<LuaException>(() => Run(script)).Message);
        // PCall names its chunk "part", so only the prefix of the message may differ.
        Assert.Equal("false " + message.Replace("test:", "part:"), PCall(script));
    }

    // Errors that a script handles itself.
    static string PCall(string script)
    {
        var machine = new LuaMachine();
        // The script is loaded inside the function and not before it. So a syntax error also
        // arises within pcall and comes back as a message, instead of ending the test.
        machine.Globals["part"] = new LuaFunction(machine, (LuaValue _) => machine.Load($"local function all() {script}\nend return all()", "part").Call());
        // The text starts with "false" only if pcall caught something. A script that ran through
        // would start with "true".
        return machine.Load("local fine, message = pcall(part) return tostring(fine) .. ' ' .. message", "test").Call().Text!;
    }
}
