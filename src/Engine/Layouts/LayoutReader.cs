/*
 * Turns the XML of one layout into scene objects, in two passes. Read first walks the elements
 * with Fill and Child, which create objects, add components and set fields; values that refer to
 * other objects wait in a list, as their targets may not exist yet. Then it resolves these, and
 * BindByName looks for the references that the file didn't mention. CheckReferences reports what
 * is still open, so it must run after Read. Exceptions become faults at the current line. The
 * collected state is never cleared, so each file needs its own reader.
 */
using System.Collections;
using System.Xml;
using System.Xml.Linq;

namespace Quorvin.Engine;

/// Builds the template of one layout file. Elements are objects named after their main component, attributes are its fields. A
/// mistake only affects its own element or attribute: reading goes on, and all mistakes are reported together.
sealed class LayoutReader(string file)
{
    static readonly HashSet<string> WithoutComponent = ["Object", "Screen", "Dialog"];

    readonly List<LayoutFault> faults = [];
    readonly Dictionary<string, SceneObject> templates = [];
    /// <summary>
    /// Fields the file has written, even if empty or with a mistake. BindByName and CheckReferences
    /// leave them alone.
    /// </summary>
    readonly HashSet<(object Owner, LayoutMember Member)> given = [];
    readonly List<(int Line, Action Resolve)> references = [];
    readonly List<(int Line, Component Component)> components = [];     // the components in this file, and those at the top of an included one
    SceneObject root = null!;
    /// <summary>
    /// The line that Fault reports. Guarded sets it and puts it back.
    /// </summary>
    int line;

    public IReadOnlyList<LayoutFault> Faults => faults;

    public void Read(XElement element, SceneObject target)
    {
        root = target;
        // A layout parsed from text comes without a name, one from a file is already named after
        // its path.
        if (root.Name == "") root.Name = element.Attribute("name")?.Value ?? element.Name.LocalName;
        Fill(target, element, isNew: true);
        // Written references come before binding by name, and both need the finished tree.
        foreach (var (at, resolve) in references) Guarded(at, resolve);
        // Templates are not among the children that BindByName walks through, so they get their
        // own calls.
        foreach (var template in templates.Values) BindByName(template);
        BindByName(root);
    }

    /// <summary>
    /// A lower case element such as &lt;items&gt; is a field of the object around it, an upper case
    /// one such as &lt;Image&gt; is a child object.
    /// </summary>
    static bool IsField(XElement element) => char.IsLower(element.Name.LocalName[0]);

    // If an element has the name of an object in the included layout, it changes that object. Others are added to its object
    // "content".
    void Child(XElement element, SceneObject parent, bool included)
    {
        string? name = element.Attribute("name")?.Value;
        if (included && name != null && parent.Find(name) is { } existing)
        {
            Fill(existing, element, isNew: false);
            return;
        }
        var child = new SceneObject(name ?? element.Name.LocalName) { Layer = parent.Layer };
        // A template is kept beside the children instead of entering the parent, so searches
        // through Children don't meet it.
        if (element.Attribute("template")?.Value == "true") (parent.Templates ??= []).Add(templates[child.Name] = child);
        else child.Enter(included ? parent.Find("content") ?? parent : parent, null);
        Fill(child, element, isNew: true);
    }

    /// <summary>
    /// The order matters: the included layout comes first so that this element can change it,
    /// components come before the attributes that set their fields, and placement follows the
    /// fields because a component's natural size may depend on them. Each step is guarded on its
    /// own, so a failed one doesn't stop the next.
    /// </summary>
    void Fill(SceneObject target, XElement element, bool isNew)
    {
        string? use = element.Attribute("use")?.Value;
        // Counted before anything is added, so that components already there from an earlier
        // layout aren't recorded again for CheckReferences.
        int known = target.Components.Count;
        At(element, () => { if (use != null) Copier.Copy(Layouts.Get(use), target); });
        At(element, () => AddComponents(target, element));
        At(element, () => components.AddRange(target.Components.Skip(known).Select(component => (line, component))));
        foreach (var attribute in element.Attributes())
            At(attribute, () => Apply(target, attribute));
        // Text directly inside the element sets the field "value": <Label>Hello</Label> gives
        // "Hello". Mere whitespace between child elements is ignored.
        if (string.Concat(element.Nodes().OfType<XText>().Select(text => text.Value)).Trim() is { Length: > 0 } words)
            At(element, () => SetField(target, "value", words));
        // An included layout has already placed its root, so then only the attributes written here
        // may change it.
        At(element, () => Placement.Read(element, target, isNew && use == null));
        foreach (var child in element.Elements())
            if (IsField(child)) At(child, () => SetField(target, child.Name.LocalName, child));
            else Child(child, target, included: use != null || !isNew);
    }

    /// <summary>
    /// The main component goes before those in "component", which matters because SetField takes
    /// the first one that has the field. A component is skipped if the object has one of its class
    /// or a derived class, so changing an included object doesn't double it. An unknown name is
    /// reported and the others are still added.
    /// </summary>
    void AddComponents(SceneObject target, XElement element)
    {
        var names = element.Attribute("component")?.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];
        string main = element.Name.LocalName;
        foreach (var name in WithoutComponent.Contains(main) ? names : names.Prepend(main))
            if (ComponentNames.Find(name) is not { } type) Fault($"there is no component '{name}'");
            else if (!target.Components.Any(type.IsInstanceOfType)) target.Add((Component)Activator.CreateInstance(type)!);
    }

    void Apply(SceneObject target, XAttribute attribute)
    {
        string name = attribute.Name.LocalName;
        switch (name)
        {
            case "name" or "use" or "component" or "template": break;
            case "active": target.Active = bool.Parse(attribute.Value); break;
            case "layer": target.Layer = attribute.Value; break;
            // Placement.Read takes these together at the end of Fill, because they depend on each
            // other.
            case var _ when Placement.Owns(name): break;
            default: Change(target, name, attribute); break;
        }
    }

    // "field", "Component.field", or "child.anything" for an attribute of the child's own element.
    void Change(SceneObject target, string name, XAttribute attribute)
    {
        int dot = name.IndexOf('.');
        // Upper case means a component of this object, as in "Image.color"; lower case means a
        // child, as in "icon.color".
        if (dot < 0 || char.IsUpper(name[0]))
        {
            SetField(target, name, attribute.Value);
            return;
        }
        var child = target.Find(name[..dot]) ?? throw new FormatException($"'{target.Name}' has no child '{name[..dot]}'");
        var inner = new XAttribute(name[(dot + 1)..], attribute.Value);
        // Only the first name is cut off, so "menu.icon.size" arrives here again as "icon.size"
        // for the child "menu". Apply skips placement attributes and Placement.Read skips the
        // others, so one of the two calls takes effect.
        Apply(child, inner);
        Placement.Read(new XElement("Object", inner), child, isNew: false);
    }

    void SetField(SceneObject target, string name, object value)
    {
        // Without a class name, the first component with such a field gets the value. With one,
        // the class must match exactly; a base class doesn't count.
        var (owner, field) = name.Split('.') is [var component, var member] ? (component, member) : ("", name);
        foreach (var candidate in target.Components)
            if ((owner == "" || candidate.GetType().Name == owner) && LayoutMember.Find(candidate.GetType(), field) is { } found)
            {
                Set(target, candidate, found, value);
                return;
            }
        throw new FormatException($"no component of '{target.Name}' has a field '{name}'");
    }

    void Set(SceneObject near, object owner, LayoutMember member, object value)
    {
        // Marked before the value is read, so that a bad value is reported once and not covered up
        // by BindByName or followed by a second fault.
        given.Add((owner, member));
        if (member.Reference && value is "") return;        // left to the file that includes this layout
        // A field element with child elements is a list of records; otherwise its text is read
        // like an attribute.
        if (value is XElement { HasElements: true } list)
        {
            member.Set(owner, Records(near, member.Type, list));
            return;
        }
        string text = (value as string ?? ((XElement)value).Value).Trim();
        if (!NeedsTree(member.Type, text))
        {
            var parsed = Values.Parse(member.Type, text);
            member.Set(owner, parsed);
            // The check waits for the finished object. The line is stored with it, as the reader
            // will have moved on by then.
            if (parsed is INamesObjects names) references.Add((line, () => names.Check(near)));
        }
        else references.Add((line, () => member.Set(owner, Resolve(near, member.Type, text))));
    }

    // Values that refer to other objects are set when the whole tree exists.
    static bool NeedsTree(Type type, string text) =>
        type == typeof(Rect) || ItemOf(type) != null || text.StartsWith('#') && typeof(ILiving).IsAssignableFrom(type);

    /// <summary>
    /// The item type of an array or a List, otherwise null: float[] gives float, string gives null.
    /// </summary>
    static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    object? Resolve(SceneObject near, Type type, string text)
    {
        if (ItemOf(type) is not { } item) return text.StartsWith('#') ? Named(near, text[1..], type) : Values.Parse(type, text);
        // Texts are split at "|" because they may contain spaces: "Not now | Yes" is two items.
        // Other items are split at spaces, so pairs in a list need a comma or x inside: "1,2 3,4"
        // is two pairs.
        var words = item == typeof(string) ? text.Split('|', StringSplitOptions.TrimEntries) : text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return ListOf(type, item, words.Select(word => Resolve(near, item, word)));
    }

    // The nearest object with this name: first the object itself and everything below it, then its parents and everything below
    // them, then the templates.
    object Named(SceneObject near, string name, Type type)
    {
        // The part before the first dot may be found anywhere Named looks, but the rest must lie
        // below it.
        if (name.Split('.', 2) is [var outer, var inner])
            return Below((SceneObject)Named(near, outer, typeof(SceneObject)), inner, type)
                ?? throw new FormatException($"'{outer}' has no {type.Name} '{inner}'");
        // Each step up searches the whole branch again, so a close namesake wins over a distant
        // one.
        for (var up = near; up != null; up = up.Parent)
            if (Within(up, name, type) is { } found) return found;
        // The way up from inside a template need not lead to the root, so the root is searched as
        // well.
        return Within(root, name, type) ?? Template(name, type)
            ?? throw new FormatException(root.Find(name) == null ? $"there is no object '{name}'" : $"'{name}' has no {type.Name}");
    }

    /// <summary>
    /// An object with the right name but without the wanted part is passed over, and the search
    /// goes on below it.
    /// </summary>
    static object? Within(SceneObject thing, string name, Type type) => (thing.Name == name ? Part(thing, type) : null) ?? Below(thing, name, type);

    /// <summary>
    /// Goes depth first: everything below the first child comes before the second child.
    /// </summary>
    static object? Below(SceneObject thing, string name, Type type)
    {
        foreach (var child in thing.Children)
            if (Within(child, name, type) is { } found) return found;
        return null;
    }

    object? Template(string name, Type type) => templates.TryGetValue(name, out var template) ? Part(template, type) : null;

    /// <summary>
    /// A reference may ask for the object itself, its Rect, or its first component of a class or
    /// interface.
    /// </summary>
    static object? Part(SceneObject thing, Type type) =>
        type == typeof(SceneObject) ? thing : type == typeof(Rect) ? thing.Rect : thing.Components.FirstOrDefault(type.IsInstanceOfType);

    object Records(SceneObject near, Type type, XElement list)
    {
        var item = ItemOf(type) ?? throw new FormatException($"'{list.Name}' is not a list");
        // Each child element becomes one item, whatever its name.
        return ListOf(type, item, list.Elements().Select(element => Record(near, item, element)));
    }

    object Record(SceneObject near, Type type, XElement element)
    {
        var record = Activator.CreateInstance(type)!;
        // A wrong attribute is reported at its own line, and the record keeps its other values.
        foreach (var attribute in element.Attributes())
            At(attribute, () => Set(near, record, LayoutMember.Find(type, attribute.Name.LocalName)
                ?? throw new FormatException($"{type.Name} has no field '{attribute.Name}'"), attribute.Value));
        return record;
    }

    static object ListOf(Type type, Type item, IEnumerable<object?> values)
    {
        // The item type is known only at run time, so the list is made by reflection, and copied
        // if the field is an array.
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        foreach (var value in values) list.Add(value);
        if (!type.IsArray) return list;
        var array = Array.CreateInstance(item, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    // A reference without an attribute gets the object below its component that has the same name.
    void BindByName(SceneObject thing)
    {
        foreach (var component in thing.Components)
            foreach (var member in LayoutMember.Of(component.GetType()))
                if (member.Reference && !given.Contains((component, member)) && member.Get(component) == null)
                {
                    // A member "OkButton" looks for an object "okButton".
                    string name = char.ToLowerInvariant(member.Name[0]) + member.Name[1..];
                    member.Set(component, PartOf(component.GetType(), thing, name, member.Type) ?? Template(name, member.Type));
                }
        foreach (var child in thing.Children) BindByName(child);
    }

    // Parts below another component of the same class belong to that component.
    static object? PartOf(Type owner, SceneObject thing, string name, Type type)
    {
        foreach (var child in thing.Children)
        {
            if (child.Name == name && Part(child, type) is { } found) return found;
            // The child itself may still be the match, but the search doesn't go into it if it has
            // a component of the owner's class. So an outer panel doesn't take the "title" of a
            // panel inside it.
            if (!child.Components.Any(component => component.GetType() == owner) && PartOf(owner, child, name, type) is { } deeper) return deeper;
        }
        return null;
    }

    /// Checks that all required references are set.
    public void CheckReferences()
    {
        foreach (var (at, component) in components)
            foreach (var member in LayoutMember.Of(component.GetType()))
                if (member.Reference && member.Get(component) == null && !given.Contains((component, member)) && !member.MayBeNull())
                    Guarded(at, () => Fault($"{component.GetType().Name} needs '{member.Name}'"));
    }

    /// <summary>
    /// Without line information, as for elements made in code, the surrounding line is kept.
    /// </summary>
    void At(XObject place, Action read) => Guarded(place is IXmlLineInfo info && info.HasLineInfo() ? info.LineNumber : line, read);

    void Guarded(int at, Action read)
    {
        int outer = line;
        line = at;
        try { read(); }
        catch (Exception e) { Fault(e.Message); }
        line = outer;
    }

    void Fault(string what) => faults.Add(new(file, line, what));
}
