namespace Engine;

/// <summary>What a field asks of its value beyond its type; anything else is refused when the file is read.</summary>
public abstract class RuleAttribute : Attribute
{
    internal abstract void Check(string name, ContentValue value);
}
