namespace Trovano;

/// <summary>Adds a value, or all public members of a class, to a category of the developers' console.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property)]
public sealed class OptionAttribute(string category) : Attribute
{
    public string Category => category;
}
