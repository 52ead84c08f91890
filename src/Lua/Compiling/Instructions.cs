/*
 * Holds the static methods that emitted code calls for what plain opcodes don't cover: packing and
 * checking values, tables, closures, arguments, results and calls. CodeWriter finds the public
 * ones by name, so a new name, parameter order or overload must fit the code that emits them. A
 * LuaValue's Kind is null for nil, NumberMark for a number held in Amount, and the object itself
 * for a text, table or function. `self` is the function whose code is running; it leads to the
 * prototype's numbered sites, shapes and inner functions and to the machine, which carries results
 * between calls.
 */
using System.Runtime.CompilerServices;

namespace Quorvin.Lua.Compiling;

/// What compiled scripts consist of. The short ones end up inside their code, so each leaves what is rare to another method.
static class Instructions
{
    const MethodImplOptions Inline = MethodImplOptions.AggressiveInlining;

    /// For the longer ones. Inside the code of a script they would double the time to compile it and save none later.
    public const MethodImplOptions Apart = MethodImplOptions.NoInlining;

    [MethodImpl(Inline)]
    public static bool IsTrue(LuaValue value) => value.IsTrue;

    [MethodImpl(Inline)]
    public static bool IsNil(LuaValue value) => value.Kind == null;

    [MethodImpl(Inline)]
    public static bool AreEqual(LuaValue a, LuaValue b) => a == b;

    /// <summary>
    /// False for a NaN on either side, as with == on doubles.
    /// </summary>
    [MethodImpl(Inline)]
    public static bool IsNumber(LuaValue value, double number) => value.Kind == LuaValue.NumberMark && value.Amount == number;

    /// <summary>
    /// The same string object is the quick case, but equal contents in another object count as
    /// well.
    /// </summary>
    public static bool IsText(LuaValue value, string text) => value.Kind == (object)text || value.Kind is string other && other == text;

    /// <summary>
    /// The default LuaValue has no Kind, which is just what IsNil tests. Elements of a new array
    /// are therefore nil too.
    /// </summary>
    [MethodImpl(Inline)]
    public static LuaValue Nil() => default;

    [MethodImpl(Inline)]
    public static LuaValue OfNumber(double number) => new(LuaValue.NumberMark, number);

    [MethodImpl(Inline)]
    public static LuaValue OfBoolean(bool boolean) => boolean;

    [MethodImpl(Inline)]
    public static LuaValue OfText(string text) => new(text);

    /// <summary>
    /// Only real numbers pass. A text such as "10" isn't converted but raises the error.
    /// </summary>
    [MethodImpl(Inline)]
    public static double ToNumber(LuaValue value, LuaFunction self, int line) =>
        value.Kind == LuaValue.NumberMark ? value.Amount : throw NoNumber(value, self, line);

    [MethodImpl(MethodImplOptions.NoInlining)]
    static LuaException NoNumber(LuaValue value, LuaFunction self, int line) => self.Error(line, $"A number was expected, not {value.TypeName}");

    /// <summary>
    /// Two numbers are settled here, and anything else goes to Compare. With a NaN both this and
    /// IsAtMost are false, so neither can be replaced by the negation of the other with its sides
    /// swapped.
    /// </summary>
    [MethodImpl(Inline)]
    public static bool IsLess(LuaValue a, LuaValue b, LuaFunction self, int line) =>
        a.Kind == LuaValue.NumberMark && b.Kind == LuaValue.NumberMark ? a.Amount < b.Amount : Compare(a, b, self, line) < 0;

    [MethodImpl(Inline)]
    public static bool IsAtMost(LuaValue a, LuaValue b, LuaFunction self, int line) =>
        a.Kind == LuaValue.NumberMark && b.Kind == LuaValue.NumberMark ? a.Amount <= b.Amount : Compare(a, b, self, line) <= 0;

    /// <summary>
    /// a &gt; b is worked out as b &lt; a. The swap reaches the error message too, which names the
    /// type of the right operand first.
    /// </summary>
    [MethodImpl(Inline)]
    public static bool IsMore(LuaValue a, LuaValue b, LuaFunction self, int line) => IsLess(b, a, self, line);

    [MethodImpl(Inline)]
    public static bool IsAtLeast(LuaValue a, LuaValue b, LuaFunction self, int line) => IsAtMost(b, a, self, line);

    /// <summary>
    /// Texts are ordered by character code and not by the rules of a language: "Z" comes before
    /// "a", and "10" before "9". A text and a number can't be compared.
    /// </summary>
    static int Compare(LuaValue a, LuaValue b, LuaFunction self, int line) =>
        a.Text is { } one && b.Text is { } other ? string.CompareOrdinal(one, other)
            : throw self.Error(line, $"{a.TypeName} and {b.TypeName} can't be compared");

    public static double Modulo(double a, double b)
    {
        double rest = a % b;
        // In .NET the rest has the sign of a, but here it must have that of b. -5 % 3 gives -2 and
        // then -2 + 3 = 1; 5 % -3 gives 2 and then 2 - 3 = -1. With b zero the rest is NaN and is
        // returned as it is.
        return rest != 0 && rest < 0 != b < 0 ? rest + b : rest;
    }

    /// <summary>
    /// Rounds down and not towards zero, so -7 // 2 is -4. Dividing by zero gives an infinity or
    /// NaN and no error.
    /// </summary>
    public static double DivideWhole(double a, double b) => Math.Floor(a / b);

    public static double Power(double a, double b) => Math.Pow(a, b);

    /// <summary>
    /// For a text this counts UTF-16 units, so a character that takes a surrogate pair counts as
    /// two.
    /// </summary>
    public static double Length(LuaValue of, LuaFunction self, int line) =>
        of.Kind is LuaTable table ? table.Length : of.Text?.Length ?? throw self.Error(line, $"{of.TypeName} has no length");

    public static string Join(string[] texts, LuaFunction self, int line)
    {
        int length = 0;
        foreach (string text in texts) length += text.Length;
        // The lengths are added up first, so a text that is too long is refused before it is
        // built. One of just LongestText still passes.
        return length <= LuaMachine.LongestText ? string.Concat(texts) : throw self.Error(line, "This text gets too long");
    }

    /// <summary>
    /// Numbers are written out as text, while nil, booleans, tables and functions raise an error.
    /// </summary>
    public static string ToText(LuaValue value, LuaFunction self, int line) =>
        value.Kind is string text ? text : value.IsNumber ? value.ToString() : throw self.Error(line, $"{value.TypeName} can't be joined to a text");

    public static LuaValue GetIndex(LuaValue of, LuaValue key, LuaFunction self, int line)
    {
        if (of.Kind is not LuaTable table) throw self.Error(line, $"{of.TypeName} has no entry {key}");
        // A number first tries the table's items. If there is none or it is nil, the table's
        // indexer has the last word, as for other keys.
        return key.IsNumber && table.TryItem(key.Amount, out var item) && !item.IsNil ? item : table[key];
    }

    public static void SetIndex(LuaValue of, LuaValue key, LuaValue value, LuaFunction self, int line)
    {
        if (of.Kind is not LuaTable table) throw self.Error(line, $"{of.TypeName} can't have an entry {key}");
        // NaN isn't equal even to itself, so it can't identify an entry. A nil value isn't refused
        // here and goes on to SetEntry.
        if (key.IsNil || double.IsNaN(key.Amount)) throw self.Error(line, $"{key} can't be a key");
        table.SetEntry(key, value);
    }

    /// <summary>
    /// n is the number that CodeWriter.Site wrote into the code, so Sites must have the order of
    /// CompiledFunction.Fields.
    /// </summary>
    [MethodImpl(Inline)]
    public static FieldSite Site(LuaFunction self, int n) => self.Prototype.Sites[n];

    public static LuaValue Close(LuaValue[] captured, LuaFunction self, int inner) => new(new LuaFunction(self.Prototype.Inner[inner], captured));

    /// <summary>
    /// Unsafe.As checks nothing, so n must be the index of a shared variable, for which Close
    /// stored a cell. With another index, some other object would be treated as a Cell.
    /// </summary>
    [MethodImpl(Inline)]
    public static Cell CapturedCell(LuaFunction self, int n) => Unsafe.As<Cell>(self.Captured[n].Kind)!;

    /// <summary>
    /// Packs a cell as a LuaValue so that it fits into the captured array beside copied values.
    /// CapturedCell takes it out again.
    /// </summary>
    public static LuaValue OfCell(Cell cell) => new(cell);

    /// Every function begins with it.
    public static void Enter(LuaFunction self, int line) => self.Machine.Enter(self, line);

    /// Every round of a loop begins with it.
    [MethodImpl(Inline)]
    public static void Step(LuaFunction self, int line) => self.Machine.Step(self, line);

    // Arguments and results

    public static LuaValue Argument(LuaValue[] arguments, int n) => n < arguments.Length ? arguments[n] : default;

    /// <summary>
    /// `from` is the number of named parameters: of five arguments with three names the last two
    /// are left. With fewer arguments than names the range would throw, hence the empty array.
    /// </summary>
    public static LuaValue[] Rest(LuaValue[] arguments, int from) => from < arguments.Length ? arguments[from..] : [];

    /// The further arguments as if they were the results of a call.
    public static LuaValue Spread(LuaValue[] rest, LuaFunction self) => self.Machine.Return(rest);

    /// <summary>
    /// Sets only the count, for no result or one, since the first result travels as the return
    /// value.
    /// </summary>
    [MethodImpl(Inline)]
    public static void HasResults(LuaFunction self, int count) => self.Machine.Results = count;

    public static LuaValue Result(LuaFunction self, int n) => self.Machine.Result(n);

    public static LuaValue Return(LuaValue[] results, LuaFunction self) => self.Machine.Return(results);

    public static LuaValue ReturnTwo(LuaValue first, LuaValue second, LuaFunction self) => self.Machine.Return(first, second);

    public static LuaValue[] Prepend(LuaValue first, LuaValue[] more) => [first, .. more];

    /// <summary>
    /// `first` is what the last call returned directly. How many results there really were is known
    /// to the machine.
    /// </summary>
    public static LuaValue[] Extend(LuaValue[] before, LuaValue first, LuaFunction self) => self.Machine.Join(before, first);

    /// <summary>
    /// `fields` must follow the order of the names in the shape, because the names themselves
    /// aren't passed.
    /// </summary>
    public static LuaValue NewTable(LuaValue[] fields, LuaValue[] items, LuaFunction self, int shape) =>
        new(new LuaTable(self.Prototype.Shapes[shape], fields, items));

    public static LuaValue[] NoValues() => [];

    public static LuaValue Globals(LuaFunction self) => new(self.Machine.Globals);

    /// <summary>
    /// Upwards the limit is the highest value and downwards the lowest: from 3 to 1 by -1 gives 3,
    /// 2, 1 and stops at 0. A step of zero is treated as downwards.
    /// </summary>
    public static bool GoesOn(double at, double limit, double step) => step > 0 ? at <= limit : at >= limit;

    // Calls. The last argument is open when it is itself a call: all its results are then arguments.

    [MethodImpl(Apart)]
    public static LuaValue Call(LuaValue function, LuaFunction self, int line, bool isOpen)
    {
        // Noted before anything is called, since NoFunction is given no line of its own.
        // FirstPlace makes the line distinct from those of other prototypes' ranges only as far as
        // its value does, so both are always added.
        self.Machine.Place = self.Prototype.FirstPlace + line;
        // The type test fits only a function that is already prepared and has this number of
        // parameters. The other overloads work alike. They needn't look at isOpen here: such a
        // function ignores further results, and a call without results has left a nil, which is
        // also what a missing argument is.
        return function.Kind is LuaFunction { Code: Code0 code } called ? code(called) : Adapt(function, self, 0, isOpen);
    }

    [MethodImpl(Apart)]
    public static LuaValue Call(LuaValue function, LuaValue a, LuaFunction self, int line, bool isOpen)
    {
        self.Machine.Place = self.Prototype.FirstPlace + line;
        return function.Kind is LuaFunction { Code: Code1 code } called ? code(called, a) : Adapt(function, self, 1, isOpen, a);
    }

    [MethodImpl(Apart)]
    public static LuaValue Call(LuaValue function, LuaValue a, LuaValue b, LuaFunction self, int line, bool isOpen)
    {
        self.Machine.Place = self.Prototype.FirstPlace + line;
        return function.Kind is LuaFunction { Code: Code2 code } called ? code(called, a, b) : Adapt(function, self, 2, isOpen, a, b);
    }

    [MethodImpl(Apart)]
    public static LuaValue Call(LuaValue function, LuaValue a, LuaValue b, LuaValue c, LuaFunction self, int line, bool isOpen)
    {
        self.Machine.Place = self.Prototype.FirstPlace + line;
        return function.Kind is LuaFunction { Code: Code3 code } called ? code(called, a, b, c) : Adapt(function, self, 3, isOpen, a, b, c);
    }

    [MethodImpl(Apart)]
    public static LuaValue Call(LuaValue function, LuaValue a, LuaValue b, LuaValue c, LuaValue d, LuaFunction self, int line, bool isOpen)
    {
        self.Machine.Place = self.Prototype.FirstPlace + line;
        return function.Kind is LuaFunction { Code: Code4 code } called ? code(called, a, b, c, d) : Adapt(function, self, 4, isOpen, a, b, c, d);
    }

    [MethodImpl(Apart)]
    public static LuaValue Call(LuaValue function, LuaValue a, LuaValue b, LuaValue c, LuaValue d, LuaValue e, LuaFunction self, int line, bool isOpen)
    {
        self.Machine.Place = self.Prototype.FirstPlace + line;
        return function.Kind is LuaFunction { Code: Code5 code } called ? code(called, a, b, c, d, e) : Adapt(function, self, 5, isOpen, a, b, c, d, e);
    }

    [MethodImpl(Apart)]
    public static LuaValue Call(LuaValue function, LuaValue a, LuaValue b, LuaValue c, LuaValue d, LuaValue e, LuaValue f, LuaFunction self,
        int line, bool isOpen)
    {
        self.Machine.Place = self.Prototype.FirstPlace + line;
        return function.Kind is LuaFunction { Code: Code6 code } called ? code(called, a, b, c, d, e, f) : Adapt(function, self, 6, isOpen, a, b, c, d, e, f);
    }

    /// <summary>
    /// The array already holds every argument, with those of an open last call added by Extend, so
    /// there is no isOpen.
    /// </summary>
    public static LuaValue CallMany(LuaValue function, LuaValue[] arguments, LuaFunction self, int line)
    {
        self.Machine.Place = self.Prototype.FirstPlace + line;
        return function.Kind is LuaFunction called ? called.Invoke(arguments) : throw NoFunction(function, self);
    }

    // For a function that has other parameters than it was given arguments, or wasn't called before.
    static LuaValue Adapt(LuaValue function, LuaFunction self, int given, bool isOpen,
        LuaValue a = default, LuaValue b = default, LuaValue c = default, LuaValue d = default, LuaValue e = default, LuaValue f = default)
    {
        if (function.Kind is not LuaFunction called) throw NoFunction(function, self);
        // Results still has the count from the last argument, which ran just before. If g gives
        // three results, `f(x, g())` has given = 2 and passes x and all three; if it gives none,
        // only x. An open call has at least one argument, so given - 1 isn't negative.
        if (isOpen && self.Machine.Results != 1)
        {
            LuaValue[] all = [a, b, c, d, e, f];
            return called.Invoke(self.Machine.Join(all[..(given - 1)], all[given - 1]));
        }
        // The first call prepares the code and stores it, so later calls with a fitting count take
        // the direct way. Parameters without an argument get the nil defaults and surplus
        // arguments are dropped, but CodeMany gets just the `given` ones, since the length of its
        // array tells how many there are.
        return (called.Code ??= called.Prototype.Prepare()) switch
        {
            Code0 code => code(called),
            Code1 code => code(called, a),
            Code2 code => code(called, a, b),
            Code3 code => code(called, a, b, c),
            Code4 code => code(called, a, b, c, d),
            Code5 code => code(called, a, b, c, d, e),
            Code6 code => code(called, a, b, c, d, e, f),
            var code => ((CodeMany)code)(called, new[] { a, b, c, d, e, f }[..given]),
        };
    }

    static LuaException NoFunction(LuaValue value, LuaFunction self) => self.Machine.Error($"{value.TypeName} can't be called");
}
