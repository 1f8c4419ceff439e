namespace Engine;

/// <summary>
/// Sets when a component runs within a frame: lower places come first. Equal ones run in the order of their type's name, and then of their age.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int place) : Attribute
{
    public int Place => place;
}
