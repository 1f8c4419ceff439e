namespace Engine;

/// <summary>For a type that is written as one short text: a right one, to show to whoever writes something else.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ExampleAttribute(string text) : Attribute
{
    public string Text => text;
}
