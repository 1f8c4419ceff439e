namespace Engine;

/// <summary>An error in a content file. It names the file, the line and how to mend it.</summary>
/// <param name="line">0 if it concerns the whole file, as when the file is missing.</param>
public sealed class ContentError(string file, int line, string text) : Exception(line > 0 ? $"{file}:{line}: {text}" : $"{file}: {text}")
{
    public string File => file;
    public int Line => line;
}
