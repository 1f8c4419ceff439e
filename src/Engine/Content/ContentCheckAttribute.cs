namespace Engine;

/// <summary>
/// Marks a check of content files: `[ContentCheck("Worlds/*/Animals/*.json")] static void Check(string path)`. It is called for each matching
/// file and throws if something is wrong. Each check needs a small broken file that it refuses, in tests/Broken, in a folder named after the
/// class of the check. The file's name ends with the line of the mistake: "unknown-food.4.json".
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ContentCheckAttribute(string files) : Attribute
{
    public string Files => files;
}
