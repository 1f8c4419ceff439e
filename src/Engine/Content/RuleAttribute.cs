namespace Engine;

/// <summary>A condition on a field's value beyond its type. A file that breaks it is refused when it is read.</summary>
public abstract class RuleAttribute : Attribute
{
    internal abstract void Check(string name, ContentValue value);
}
