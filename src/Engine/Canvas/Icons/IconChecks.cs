/*
 * Reads an icon file so that mistakes in it come to light, and rejects a plan whose outline would
 * leave the picture. "Signs" holds lists of parts without a plan, so reading it is the whole
 * check.
 */
namespace Engine;

static class IconChecks
{
    [ContentCheck("Icons/*.json")]
    static void Check(string path)
    {
        if (Path.GetFileNameWithoutExtension(path) == "Signs")
        {
            Content.Read<Dictionary<string, IconPart[]>>(path);
            return;
        }
        var icons = Content.Read<Dictionary<string, IconPlan>>(path);
        foreach (var (name, plan) in icons)
            if (IconPainter.CutAt(plan) is { } side) throw Content.Wrong(icons, name, $"the picture cuts off the outline of \"{name}\" at the {side}");
    }
}
