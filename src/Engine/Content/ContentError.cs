namespace Engine;

/// <summary>An error in a content file. It names the file, the line and how to mend it.</summary>
public sealed class ContentError(string file, int line, string text) : Exception($"{file}:{line}: {text}")
{
    public string File => file;
    public int Line => line;
}
