/*
 * Holds one script value in two fields: an object that tells the kind, and a double that counts
 * for numbers alone. Implicit conversions turn C# values into script values, and the properties
 * read them back, giving null for a wrong kind in some cases and a LuaException in others.
 * Equality, hashing and printing branch on the same object.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Quorvin.Lua;

/// Whatever a script handles: nil, a boolean, a number, a text, a table or a function.
public readonly struct LuaValue : IEquatable<LuaValue>
{
    // Marks instead of a type field: a value then fits into two registers, and a table is known by its class alone.
    internal static readonly object NumberMark = new(), TrueMark = new(), FalseMark = new();

    /// <summary>
    /// Made without a culture, so 0.5 is printed with a point whatever the culture of the thread
    /// is.
    /// </summary>
    static readonly NumberFormatInfo Format = new() { PositiveInfinitySymbol = "inf", NegativeInfinitySymbol = "-inf", NaNSymbol = "nan" };

    /// <summary>
    /// Null for nil, a mark for a number or a boolean, otherwise the string, table or function
    /// itself. Marks are compared by reference, so there must be just one of each.
    /// </summary>
    internal readonly object? Kind;
    internal readonly double Amount;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal LuaValue(object? kind, double amount = 0) => (Kind, Amount) = (kind, amount);

    public static LuaValue Nil => default;

    public bool IsNil => Kind == null;
    public bool IsNumber => Kind == NumberMark;
    /// <summary>
    /// Nil and false fail a condition, while 0 and an empty text pass it.
    /// </summary>
    public bool IsTrue
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => Kind != null && Kind != FalseMark;
    }

    /// Null when it is something else.
    public LuaTable? Table => Kind as LuaTable;
    public LuaFunction? Function => Kind as LuaFunction;
    public string? Text => Kind as string;

    /// Also for a number, as scripts write it.
    internal string Words => Text ?? (IsNumber ? ToString() : throw new LuaException($"A text was expected, not {this}"));

    public double Number => IsNumber ? Amount : throw new LuaException($"A number was expected, not {this}");
    public bool Boolean => Kind == TrueMark || (Kind == FalseMark ? false : throw new LuaException($"A boolean was expected, not {this}"));

    public string TypeName => Kind switch
    {
        null => "nil",
        string => "string",
        LuaTable => "table",
        LuaFunction => "function",
        _ => IsNumber ? "number" : "boolean",
    };

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static implicit operator LuaValue(double number) => new(NumberMark, number);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static implicit operator LuaValue(bool boolean) => new(boolean ? TrueMark : FalseMark);

    /// <summary>
    /// A null reference becomes nil, as null is also the Kind of nil.
    /// </summary>
    public static implicit operator LuaValue(string? text) => new(text);
    public static implicit operator LuaValue(LuaTable? table) => new(table);
    public static implicit operator LuaValue(LuaFunction? function) => new(function);

    /// <summary>
    /// Texts with the same characters are equal even as two objects. Two numbers share the mark, so
    /// their amounts decide, and NaN differs from itself.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator ==(LuaValue one, LuaValue other) =>
        one.Kind == other.Kind ? one.Kind != NumberMark || one.Amount == other.Amount : one.Kind is string text && text == other.Kind as string;

    public static bool operator !=(LuaValue one, LuaValue other) => !(one == other);

    public bool Equals(LuaValue other) => this == other;
    public override bool Equals(object? other) => other is LuaValue value && this == value;
    /// <summary>
    /// Follows ==: texts hash by content, since equal ones may be separate objects, but tables and
    /// functions by identity.
    /// </summary>
    public override int GetHashCode() => IsNumber ? Amount.GetHashCode() : Kind is string text ? text.GetHashCode() : RuntimeHelpers.GetHashCode(Kind);

    /// As scripts write it.
    public override string ToString() => Kind switch
    {
        string text => text,
        null or LuaTable or LuaFunction => TypeName,
        _ when !IsNumber => Kind == TrueMark ? "true" : "false",
        _ when Amount == (long)Amount && Math.Abs(Amount) < long.MaxValue => ((long)Amount).ToString(Format),
        _ => Amount.ToString("g14", Format),
    };
}
