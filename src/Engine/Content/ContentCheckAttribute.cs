namespace Engine;

/// <summary>
/// Marks a check: `[ContentCheck("Worlds/*/Animals/*.json")] static void Check(string path)`. It is called for each
/// matching file and throws what it finds wrong. Small broken files prove that it can say no: they lie in
/// tests/Broken, in a folder named after the class of the check, and bear the line of their fault: "unknown-food.4.json".
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ContentCheckAttribute(string files) : Attribute
{
    public string Files => files;
}
