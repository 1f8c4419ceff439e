/*
 * Works out by reflection which values a type takes, and keeps that plan until the next clean-up.
 * The slots hold the constructor's parameters first, in their order, and then the public members
 * that can be set; Read relies on this to split them by the number of defaults. Read makes an
 * object from a record, ReadLine makes one from a line of cells by building such a record, and
 * Fill changes an existing object. All three get their values through Told, which checks the
 * rules.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>How a type of the game is filled from a file: by the parameters of its constructor, then by its fields and properties.</summary>
sealed class RecordPlan
{
    /// <summary>
    /// Set is null for a constructor parameter, whose value can only be given when the object is
    /// made.
    /// </summary>
    sealed record Slot(string Name, Type Type, bool Needed, ICustomAttributeProvider Marks, Action<object, object?>? Set)
    {
        public readonly RuleAttribute[] Rules = [.. Marks.GetCustomAttributes(typeof(RuleAttribute), false).Cast<RuleAttribute>(), .. UsualRules(Type, Marks)];
        public readonly bool IsOwn = Marks.IsDefined(typeof(OwnAttribute), false);

        /// <summary>
        /// Numbers may not be negative unless the field says otherwise. Signed and Large derive
        /// from BetweenAttribute, so they too replace this usual rule.
        /// </summary>
        static RuleAttribute[] UsualRules(Type type, ICustomAttributeProvider marks) =>
            Expected.HoldsNumbers(type) && !marks.IsDefined(typeof(BetweenAttribute), false) ? [new BetweenAttribute(0)] : [];
    }

    readonly Type type;
    readonly ConstructorInfo? constructor;
    readonly object?[] defaults;
    readonly Slot[] slots;

    // The plans hold much of what the runtime knows about these types. They are forgotten when the game cleans up, to free that memory.
    static readonly ConcurrentDictionary<Type, RecordPlan> known = [];

    static RecordPlan() => Resources.CleaningUp += known.Clear;

    public static RecordPlan Of(Type type) => known.GetOrAdd(type, static type => new(type));

    RecordPlan(Type type)
    {
        this.type = type;
        constructor = type.GetConstructors().MaxBy(c => c.GetParameters().Length);
        var parameters = constructor?.GetParameters() ?? [];
        // The null for a parameter without a default never reaches the constructor, because such a
        // slot is needed and Find throws if it is missing.
        defaults = [.. parameters.Select(p => p.HasDefaultValue ? p.DefaultValue : null)];
        var given = parameters.Select(p => new Slot(p.Name!, p.ParameterType, !p.HasDefaultValue, p, null));
        // A positional record has a property for each parameter. Those are left out here, or one
        // name would have two slots.
        var members = type.GetMembers(BindingFlags.Instance | BindingFlags.Public)
            .Select(Member).OfType<Slot>().Where(m => !parameters.Any(p => p.Name == m.Name));
        slots = [.. given, .. members];
    }

    static Slot? Member(MemberInfo member) => member switch
    {
        FieldInfo { IsInitOnly: false } field => new(field.Name, field.FieldType, IsNeeded(field), field, field.SetValue),
        PropertyInfo { SetMethod.IsPublic: true } property => new(property.Name, property.PropertyType, IsNeeded(property), property, property.SetValue),
        _ => null,
    };

    static bool IsNeeded(MemberInfo member) => member.IsDefined(typeof(RequiredMemberAttribute));

    public string FirstName => NameInFile(slots[0]);

    public object Read(ContentValue value)
    {
        if (value.Kind != ContentKind.Record) throw value.Instead($"a {type.Name}", type);
        // Comes before the search for needed fields, so that a misspelt name is reported as such
        // and not as a missing field.
        RefuseStrangers(value, []);
        // The plan is shared by all reads of the type, so writing into defaults itself would carry
        // values over to the next object.
        var arguments = (object?[])defaults.Clone();
        for (int i = 0; i < arguments.Length; i++)
            if (Find(slots[i], value) is { } given) arguments[i] = ContentReader.Read(given, slots[i].Type);
        object record = constructor?.Invoke(arguments) ?? Activator.CreateInstance(type)!;
        foreach (var slot in slots.AsSpan(arguments.Length))
            if (Find(slot, value) is { } given) slot.Set!(record, ContentReader.Read(given, slot.Type));
        Content.Remember(record, value);
        return record;
    }

    /// <summary>
    /// Pairs cells with slots by position and ignores surplus cells. Null means that the line is
    /// unusable: too few cells, a refused cell for a needed slot, or a refused cell with text in it
    /// for a slot that holds no numbers. A refused number in an optional slot is only left out, so
    /// the default stays.
    /// </summary>
    public object? ReadLine(string line)
    {
        string[] cells = line.Split(',');
        if (cells.Length < slots.Length) return null;
        var row = new ContentValue("", 0, ContentKind.Record);
        foreach (var (slot, cell) in slots.Zip(cells))
            if (Sense(slot, cell) is { } text) row.Fields.Add(slot.Name, Cell(text));
            else if (slot.Needed || cell != "" && !Expected.HoldsNumbers(slot.Type)) return null;
        return Read(row);
    }

    /// <summary>The cell's text if its value is allowed, else null. Of a list, only the allowed entries.</summary>
    static string? Sense(Slot slot, string cell)
    {
        // If only "x" is refused, "3|x|5" becomes "3|5". When no entry is left, the whole cell
        // counts as refused.
        if (!slot.Type.IsArray) return MakesSense(slot, slot.Type, cell) ? cell : null;
        string entries = string.Join('|', cell.Split('|', StringSplitOptions.RemoveEmptyEntries)
            .Where(entry => MakesSense(slot, slot.Type.GetElementType()!, entry)));
        return entries == "" ? null : entries;
    }

    static bool MakesSense(Slot slot, Type type, string text)
    {
        // An empty cell is no mistake. Finding that out by hundreds of exceptions would also slow the start down.
        if (text == "" && type != typeof(string)) return false;
        try
        {
            foreach (var rule in slot.Rules) rule.Check(slot.Name, Cell(text));
            // The result is thrown away; this only tries whether the text can be read. Errors
            // other than ContentError are passed on.
            ContentReader.Read(Cell(text), type);
            return true;
        }
        catch (ContentError)
        {
            return false;
        }
    }

    static ContentValue Cell(string text) => new("", 0, ContentKind.Cell) { Text = text };

    /// <summary>Sets the fields of an existing object. Those that the file does not mention stay as they are.</summary>
    public void Fill(object target, ContentValue value, ReadOnlySpan<string> except)
    {
        RefuseStrangers(value, except);
        // Uses Told instead of Find, so a needed field may be missing here. Constructor parameters
        // are skipped.
        foreach (var slot in slots)
            if (slot.Set is { } set && Told(slot, value) is { } given) set(target, ContentReader.Read(given, slot.Type));
    }

    /// <summary>
    /// Names in "except" are let through although the type lacks them. They must match in case,
    /// unlike the names of slots.
    /// </summary>
    public void RefuseStrangers(ContentValue value, ReadOnlySpan<string> except)
    {
        foreach (var (name, field) in value.Fields)
            if (!except.Contains(name) && !Array.Exists(slots, s => s.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
                throw field.Wrong($"{type.Name} has no \"{name}\"{Nearest.Question(name, slots.Select(NameInFile))}");
    }

    /// <summary>
    /// With the slots Name and Speed, the heading "speed,name" fails at its first column. Only
    /// pairs are compared, so columns missing or added at the end are not noticed here.
    /// </summary>
    public void RequirePlaces(ContentValue heading)
    {
        foreach (var (slot, (name, column)) in slots.Zip(heading.Fields))
            if (!slot.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) throw column.Wrong($"here stands \"{NameInFile(slot)}\", not \"{name}\"");
    }

    /// <summary>
    /// A missing field has no line of its own, so the error points to the record.
    /// </summary>
    ContentValue? Find(Slot slot, ContentValue record) =>
        Told(slot, record)
        ?? (slot.Needed ? throw record.Wrong($"this {type.Name} has no \"{NameInFile(slot)}\" yet; write it like {Expected.Example(slot.Type)}") : null);

    static ContentValue? Told(Slot slot, ContentValue record)
    {
        // Inherited values keep the name of their own file, so ToldIn drops them for an "own"
        // slot, even inside a nested record. The rules then see only what is left.
        var value = slot.IsOwn ? record.Field(slot.Name)?.ToldIn(record.File) : record.Field(slot.Name);
        if (value is null) return null;
        foreach (var rule in slot.Rules) rule.Check(NameInFile(slot), value);
        return value;
    }

    static string NameInFile(Slot slot) => char.ToLowerInvariant(slot.Name[0]) + slot.Name[1..];
}
