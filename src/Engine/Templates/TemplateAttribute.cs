namespace Engine;

/// <summary>
/// Marks a method that builds an object template for a path. The path may contain names in braces, whose values are passed to the method:
/// `[Template("Worlds/{area}/Animals/{id}")] static GameObject? Build(string area, string id)`. It returns null if there is nothing for these values.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}
