namespace Trovano;

/// <summary>A place is right when its colours have their names and its zones can be made.</summary>
static class PlaceChecks
{
    [ContentCheck("Places/*/Place.json")]
    static void Check(string path)
    {
        string name = path.Split('/') is ["Places", var folder, _] ? folder : "Savannah";
        var place = Content.Read<Place>(path) with { Name = name };
        CheckColours(place.Colours);
        foreach (var (_, zone) in place.Zones)
        {
            CheckColours(zone.Colours);
            foreach (var kind in (ReadOnlySpan<WallKind>)[WallKind.Straight, WallKind.StraightLow]) new WallTile(place, zone, kind, 0, far: false).Make();
            GroundMaker.Make(place, zone, [new(0, -10, 10), new(16, -10, 10)], 0, far: false);
        }
    }

    [ContentCheck("Places/*/Hull.json")]
    static void CheckHull(string path) => new HullMaker(Content.Read<HullPlan>(path), HullPart.Bow, new()).Add();

    static void CheckColours(Colours colours)
    {
        foreach (var paint in Enum.GetValues<Paint>())
            foreach (string colour in colours[paint].Keys)
                if (!PaintNames.Of(paint).Contains(colour)) throw Content.Unknown($"{paint} colour", colour, PaintNames.Of(paint), colours);
    }
}
