namespace Trovano;

/// <summary>The console offers a text by the names that this property of the same class lists.</summary>
[AttributeUsage(AttributeTargets.Property)]
sealed class AmongAttribute(string names) : Attribute
{
    public string Names => names;
}
