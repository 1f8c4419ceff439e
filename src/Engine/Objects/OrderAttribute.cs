namespace Engine;

/// <summary>Components with a lower place run earlier in each frame; equal ones by the name of their type, then by age.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int place) : Attribute
{
    public int Place => place;
}
