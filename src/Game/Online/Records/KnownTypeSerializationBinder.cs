namespace Trovano;

/// <summary>The classes that a text from outside may name. Any other name leads to none.</summary>
public sealed class KnownTypeSerializationBinder
{
    readonly List<Type> knownTypes = [];
}
