namespace Engine;

static class IconChecks
{
    [ContentCheck("Icons/*.json")]
    static void Check(string path)
    {
        if (Path.GetFileNameWithoutExtension(path) == "Signs") Content.Read<Dictionary<string, IconPart[]>>(path);
        else Content.Read<Dictionary<string, IconPlan>>(path);
    }
}
