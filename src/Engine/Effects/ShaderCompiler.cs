/*
 * Translates a small part of SkSL into a delegate that computes eight pixels per call. There is no
 * syntax tree: Sum, Product, Part and Whole parse by precedence while moving through words, and
 * return one Expression for each channel. Meanwhile, Keep and Read append assignments to steps in
 * the order in which they have to run, and the instance's Compile wraps these and the variables in
 * results into a lambda. Whatever isn't understood throws, which the static Compile turns into
 * null. An instance serves for one text, because parsing uses up its state.
 */
using System.Globalization;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.Intrinsics;
using System.Text.RegularExpressions;
using Lanes = System.Runtime.Intrinsics.Vector256<float>;

namespace Quorvin.Engine;

/// Compiles shaders for the processor, eight pixels at a time. Without a graphics card, Skia takes many times as long, because it
/// interprets each step for every few pixels. Supports a single function without conditions, whose loops have fixed ends.
sealed partial class ShaderCompiler
{
    /// <param name="values">The uniforms in the order of the text.</param>
    /// <param name="pictures">The shaders that it reads, "seen" first.</param>
    public delegate Texels Program(Lanes x, Lanes y, float[] values, Texture[] pictures);

    static readonly ParameterExpression X = Expression.Parameter(typeof(Lanes)), Y = Expression.Parameter(typeof(Lanes)),
        Values = Expression.Parameter(typeof(float[])), Pictures = Expression.Parameter(typeof(Texture[]));

    readonly string[] words;
    readonly Dictionary<string, Expression[]> names = [];       // a value has an expression for each channel
    readonly List<string> pictures = [];
    readonly List<ParameterExpression> results = [];
    readonly List<Expression> steps = [];
    int at, uniforms;

    /// <summary>
    /// The empty word at the end lets Follows look there without leaving the array, and lets
    /// Compile check that nothing comes after main.
    /// </summary>
    ShaderCompiler(string text) => words = [.. Words().Matches(Comment().Replace(text, "")).Select(word => word.Value), ""];

    /// Null for a shader that isn't supported here. Skia still runs it.
    public static Program? Compile(string text)
    {
        try { return new ShaderCompiler(text).Compile(); }
        catch (Exception) { return null; }
    }

    /// <summary>
    /// Longer operators are tried before the single character, otherwise += would become two words.
    /// </summary>
    [GeneratedRegex(@"[A-Za-z_]\w*|(\d+\.?\d*|\.\d+)|[-+*/]=|\+\+|\S")] private static partial Regex Words();
    [GeneratedRegex("//.*")] private static partial Regex Comment();

    Program Compile()
    {
        while (Follows("uniform")) Uniform();
        Expect("half4");
        Expect("main", "(", "float2");
        names[Next()] = [X, Y];
        Expect(")", "{");
        while (!Follows("return")) Statement();
        var color = Wide(Sum(), 4);
        Expect(";", "}", "");
        steps.Add(Expression.New(typeof(Texels).GetConstructors()[0], color));
        return Expression.Lambda<Program>(Expression.Block(results, steps), X, Y, Values, Pictures).Compile();
    }

    string Next() => words[at++];

    bool Follows(string word)
    {
        if (words[at] != word) return false;
        at++;
        return true;
    }

    void Expect(params ReadOnlySpan<string> all)
    {
        foreach (var word in all)
            if (!Follows(word)) throw new NotSupportedException($"{words[at]} instead of {word}");
    }

    // The number of channels.
    static int Width(string type) => type switch
    {
        "float" or "half" => 1,
        "float2" or "half2" => 2,
        "float3" or "half3" => 3,
        "float4" or "half4" => 4,
        _ => throw new NotSupportedException(type),
    };

    void Uniform()
    {
        // Uniforms lie one after another in values: a float2 takes 0 and 1, a half4 after it 2 to
        // 5. A shader has width 0, so it takes no number there, only a place in pictures.
        int width = Follows("shader") ? 0 : Width(Next());
        do
        {
            string name = Next();
            if (width == 0) pictures.Add(name);
            else names[name] = [.. Enumerable.Range(uniforms, width).Select(i => Keep(Number(Expression.ArrayIndex(Values, Expression.Constant(i)))))];
            uniforms += width;
        }
        while (Follows(","));
        Expect(";");
    }

    void Statement()
    {
        if (Follows("for"))
        {
            Loop();
            return;
        }
        // A word that isn't a known name must be a type, so this is a declaration. For own *= 2,
        // the sign is * and the old channels are combined with the value.
        bool isNew = !names.ContainsKey(words[at]);
        int width = isNew ? Width(Next()) : names[words[at]].Length;
        string name = Next(), sign = words[at] == "=" ? "" : Next()[..1];
        if (sign == "") Expect("=");
        var value = Sum();
        names[name] = Wide(sign == "" ? value : Combine(sign, names[name], value), width);
        Expect(";");
    }

    // Unrolls the loop.
    void Loop()
    {
        Expect("(", "int");
        string name = Next();
        Expect("=");
        int from = int.Parse(Next());
        Expect(";", name, "<");
        int end = int.Parse(Next());
        Expect(";", name, "++", ")", "{");
        // Reads the same words again for each value of the counter, which is a constant within a
        // pass. At least one pass is needed, because only reading the body moves at beyond its
        // closing brace.
        for (int i = from, start = at; i < end; i++)
        {
            (at, names[name]) = (start, [Number(Expression.Constant((float)i))]);
            while (!Follows("}")) Statement();
        }
    }

    Expression[] Sum()
    {
        // Combines from the left, so a - b - c is (a - b) - c. Next takes the sign before Product
        // reads on, because C# evaluates arguments in order.
        var sum = Product();
        while (words[at] is "+" or "-") sum = Combine(Next(), sum, Product());
        return sum;
    }

    Expression[] Product()
    {
        var product = Part();
        while (words[at] is "*" or "/") product = Combine(Next(), product, Part());
        return product;
    }

    Expression[] Part()
    {
        if (Follows("-")) return [.. Part().Select(Expression.Negate)];
        // Letters become channel numbers: g is at 5, and 5 % 4 is 1, the same as y. An unknown
        // letter gives -1, which throws.
        var part = Whole();
        while (Follows(".")) part = [.. Next().Select(channel => part["xyzwrgba".IndexOf(channel) % 4])];
        return part;
    }

    Expression[] Whole()
    {
        string word = Next();
        if (word == "(")
        {
            var inner = Sum();
            Expect(")");
            return inner;
        }
        if (float.TryParse(word, CultureInfo.InvariantCulture, out float number)) return [Number(Expression.Constant(number))];
        if (names.TryGetValue(word, out var known)) return known;
        if (pictures.IndexOf(word) is >= 0 and var picture)
        {
            Expect(".", "eval");
            return Read(picture, Arguments()[0]);
        }
        return Call(word, Arguments());
    }

    List<Expression[]> Arguments()
    {
        Expect("(");
        var arguments = new List<Expression[]>();
        do arguments.Add(Sum());
        while (Follows(","));
        Expect(")");
        return arguments;
    }

    Expression[] Read(int picture, Expression[] place)
    {
        var read = Expression.Call(Expression.ArrayIndex(Pictures, Expression.Constant(picture)), nameof(Texture.At), null, place);
        // All four channels refer to this variable; without it, each use would call At again.
        var color = Expression.Variable(typeof(Texels));
        results.Add(color);
        steps.Add(Expression.Assign(color, read));
        return [.. new[] { nameof(Texels.R), nameof(Texels.G), nameof(Texels.B), nameof(Texels.A) }.Select(name => Expression.Property(color, name))];
    }

    Expression[] Call(string name, List<Expression[]> arguments)
    {
        if (name == "dot") return [Keep(Combine("*", arguments[0], arguments[1]).Aggregate(Expression.Add))];
        if (typeof(ShaderMath).GetMethod(name, BindingFlags.Static | BindingFlags.Public | BindingFlags.IgnoreCase) is { } function)
        {
            // The function runs for each channel by itself, with single values spread first:
            // half3, half3 and half make three calls that share the last argument.
            int width = arguments.Max(argument => argument.Length);
            var wide = arguments.ConvertAll(argument => Wide(argument, width));
            return [.. Enumerable.Range(0, width).Select(i => Keep(Expression.Call(function, wide.Select(argument => argument[i]))))];
        }
        // Anything else must be a type: half4(own.rgb, 1) joins 3 + 1 channels, half4(1) repeats
        // one. Width throws for other names.
        return Wide([.. arguments.SelectMany(argument => argument)], Width(name));
    }

    Expression[] Combine(string sign, Expression[] left, Expression[] right)
    {
        int width = Math.Max(left.Length, right.Length);
        return [.. Wide(left, width).Zip(Wide(right, width), (a, b) => Keep(sign switch
        {
            "+" => Expression.Add(a, b),
            "-" => Expression.Subtract(a, b),
            "*" => Expression.Multiply(a, b),
            "/" => Expression.Divide(a, b),
            _ => throw new NotSupportedException(sign),
        }))];
    }

    static Expression[] Wide(Expression[] value, int width) =>
        value.Length == width ? value
        : value.Length == 1 ? [.. Enumerable.Repeat(value[0], width)]
        : throw new NotSupportedException($"{value.Length} channels instead of {width}");

    /// <summary>
    /// The cast picks the overload of Create that puts one float into all eight lanes.
    /// </summary>
    static Expression Number(Expression one) => Expression.Call(((Func<float, Lanes>)Vector256.Create).Method, one);

    // Stores a value, so that it is only calculated once.
    Expression Keep(Expression value)
    {
        var result = Expression.Variable(typeof(Lanes));
        results.Add(result);
        // Each variable is assigned only here. Giving a name a new value therefore doesn't alter
        // expressions that were built from its old one.
        steps.Add(Expression.Assign(result, value));
        return result;
    }
}
