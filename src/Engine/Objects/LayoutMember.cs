using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Quorvin.Engine;

/// A field or property marked with <see cref="LayoutAttribute"/>.
sealed class LayoutMember
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    static readonly ConcurrentDictionary<Type, LayoutMember[]> Known = [];

    readonly FieldInfo? field;
    readonly PropertyInfo? property;
    readonly FieldInfo? read, written;      // also used for automatic properties, because calling their accessors takes several times as long
    bool? mayBeNull;

    LayoutMember(MemberInfo member)
    {
        (field, property) = (member as FieldInfo, member as PropertyInfo);
        (read, written) = (field ?? Behind(property!.GetMethod), field ?? Behind(property!.SetMethod));
        Name = member.Name;
        Type = field?.FieldType ?? property!.PropertyType;
        Reference = Type == typeof(Rect) || typeof(ILiving).IsAssignableFrom(Type);
    }

    public string Name { get; }
    public Type Type { get; }

    /// Refers to an object, its rectangle or a component.
    public bool Reference { get; }

    /// Whether the component works without it. This is slow to find out.
    public bool MayBeNull() => mayBeNull ??= Nullability().ReadState == NullabilityState.Nullable;

    NullabilityInfo Nullability() => field != null ? new NullabilityInfoContext().Create(field) : new NullabilityInfoContext().Create(property!);

    FieldInfo? Behind(MethodInfo? accessor) => accessor?.IsDefined(typeof(CompilerGeneratedAttribute)) == true
        ? property!.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Declared) : null;

    public object? Get(object owner) => read != null ? read.GetValue(owner) : property!.GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (written != null) written.SetValue(owner, value);
        else property!.SetValue(owner, value, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    /// Returns a setter for one owner, which avoids the cost of reflection on repeated calls.
    public Action<T> SetterOf<T>(object owner) =>
        property != null ? property.SetMethod!.CreateDelegate<Action<T>>(owner) : value => field!.SetValue(owner, value);

    /// Members of the base classes come first, so that values set later can build on earlier ones.
    public static LayoutMember[] Of(Type type) => Known.GetOrAdd(type, static type =>
    [
        .. type.BaseType is { } parent && parent != typeof(object) ? Of(parent) : [],
        .. type.GetMembers(Declared).Where(m => m.IsDefined(typeof(LayoutAttribute), inherit: false)).Select(m => new LayoutMember(m)),
    ]);

    /// By the name used in layouts. The last one wins, because a class may hide a member of its base.
    public static LayoutMember? Find(Type type, string name) =>
        Array.FindLast(Of(type), member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
