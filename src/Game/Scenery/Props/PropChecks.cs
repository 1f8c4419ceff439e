namespace Trovano;

/// <summary>Checks that every prop can be made, so that all colours, shapes and other props in its rows exist.</summary>
static class PropChecks
{
    [ContentCheck("Places/*/Props/*.json")]
    static void Check(string path)
    {
        var place = Place.Named(path.Split('/') is ["Places", var name, ..] ? name : Place.Common);
        foreach (var (_, prop) in Content.Read<Dictionary<string, Prop>>(path))
            new PropMaker(place, prop.Paint, new(), new(1)).Add(prop.Shape);
    }
}
