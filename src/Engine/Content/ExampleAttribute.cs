namespace Engine;

/// <summary>An example of a correct text, for types that are written as one short text. Error messages show it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ExampleAttribute(string text) : Attribute
{
    public string Text => text;
}
