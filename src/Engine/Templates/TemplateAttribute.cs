namespace Engine;

/// <summary>
/// Marks the builder of an object template. The path may hold names in braces, which are handed to the builder:
/// `[Template("Worlds/{area}/Animals/{id}")] static GameObject? Build(string area, string id)`.
/// A builder that has nothing for these names answers none.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}
