namespace Engine;

/// <summary>Checks that apply to all tables, whichever feature reads them.</summary>
static class TableChecks
{
    [ContentCheck("Ostrix/Config/*.csv")]
    static void Check(string path)
    {
        string file = Content.File(path)!, text = File.ReadAllText(file);
        TableFile.Parse(Content.NameOf(file), text);
        if (!text.EndsWith('\n')) throw new ContentError(Content.NameOf(file), text.Count('\n') + 1, "the last row has to end with a line feed too");
    }
}
