namespace Trovano;

/// <summary>For an option that is a text: the console lets the developer choose it from the names in another property of the same class.</summary>
[AttributeUsage(AttributeTargets.Property)]
sealed class AmongAttribute(string names) : Attribute
{
    public string Names => names;
}
