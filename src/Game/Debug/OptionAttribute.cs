namespace Trovano;

/// <summary>Puts a value, or all public members of a class, into a category of the developers' console.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property)]
public sealed class OptionAttribute(string category) : Attribute
{
    public string Category => category;
}
