namespace Trovano;

/// <summary>The classes that a text from outside may name. Any other name gives null.</summary>
public sealed class KnownTypeSerializationBinder
{
    readonly List<Type> knownTypes = [];

    public KnownTypeSerializationBinder RegisterKnownType(Type type)
    {
        knownTypes.Add(type);
        return this;
    }

    public string BindToName(Type type) => type.Name;
    public Type? BindToType(string name) => knownTypes.Find(type => type.Name == name);
}
