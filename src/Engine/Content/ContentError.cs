namespace Engine;

/// <summary>Says which line of which file has to be mended, and how.</summary>
public sealed class ContentError(string file, int line, string text) : Exception($"{file}:{line}: {text}")
{
    public string File => file;
    public int Line => line;
}
