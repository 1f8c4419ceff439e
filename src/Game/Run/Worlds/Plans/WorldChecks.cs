/*
 * Compares what the files of worlds and zones name with the scenery of their place, and throws an
 * error tied to the record at fault. CheckWorld and CheckZone are the two entries: each finds the
 * place, goes through things, scattered props and surfaces, and only then checks drawn pieces
 * against the letters these define. A zone's pieces may use letters of the zone, of its world and
 * of the world that this borrows from, so its check depends on those files too. No state is kept
 * here between calls.
 */
namespace Trovano;

/// <summary>Checks the files of worlds: all pieces can be built, and everything that stands on them exists.</summary>
static class WorldChecks
{
    [ContentCheck("Worlds/*/World.json")]
    static void CheckWorld(string path)
    {
        var world = Content.Read<WorldPlan>(path);
        Content.Require("place", world.Place, Content.Folders("Places"), world);
        // Comes before the first use of Lender, which reads the file of the world named here.
        if (world.Borrows is { } lender) Content.Require("world", lender, Content.Folders("Worlds"), world);
        var place = Place.Named(world.Place);
        foreach (string zone in world.Zones)
        {
            Content.Require($"zone of {world.Place}", zone, place.Zones.Keys, world);
            Content.Require("file of a zone", zone, Content.Names($"Worlds/{AreaOf(path)}/Zones"), world);
        }
        CheckThings(place, world.Things);
        CheckScattered(place, world.Decoration, world.Obstacles);
        foreach (string sight in world.Sights) CheckProp(place, sight, world);
        // Borrowing goes one step only: the lender's own Start counts, not that of a world from
        // which the lender borrows.
        if ((world.Start ?? world.Lender.Start) is not { } start) throw Content.Wrong(world, "", "a run needs a piece to start on");
        CheckSurfaces(place, world.Surfaces);
        // The first piece belongs to no zone, so letters that only a zone explains are unknown in
        // it.
        CheckPiece(start, WorldBuilder.SurfacesOf(world), [.. world.Lender.Things, .. world.Things]);
    }

    [ContentCheck("Worlds/*/Zones/*.json")]
    static void CheckZone(string path)
    {
        var world = WorldPlan.Of(AreaOf(path));
        var place = Place.Named(world.Place);
        var zone = Content.Read<ZonePlan>(path);
        Texts.Require(zone.Title, zone);
        foreach (string tint in zone.Effects.Keys) Content.Require("colour of effects", tint, WorldBuilder.Tints, zone.Effects);
        if (zone.Pieces.Count == 0) throw Content.Wrong(zone, "pieces", "there is nothing to lay here");
        CheckThings(place, zone.Things);
        CheckScattered(place, zone.Decoration, zone.Obstacles);
        foreach (string sight in zone.Sights) CheckProp(place, sight, zone);
        CheckSurfaces(place, zone.Surfaces);
        // PieceBuilder lets the last entry for a letter win, but here the order changes nothing,
        // as CheckPiece only asks which letters exist.
        ThingPlan[] letters = [.. world.Lender.Things, .. world.Things, .. zone.Things];
        var surfaces = WorldBuilder.SurfacesOf(world, zone);
        foreach (var piece in zone.Pieces.Values) CheckPiece(piece, surfaces, letters);
        if (zone.Gate is { } gate) CheckPiece(gate, surfaces, letters);
        CheckHerd(zone.Herd, WorldOf(path, zone));
    }

    /// <summary>
    /// Takes the folder after "Worlds": "Worlds/Arctic/World.json" gives "Arctic". A path of
    /// another shape counts as "Savannah".
    /// </summary>
    static string AreaOf(string path) => path.Split('/') is ["Worlds", var area, ..] ? area : "Savannah";

    /// <summary>The world that belongs to a file. Its folder must be named like a value of <see cref="Area"/>.</summary>
    static Area WorldOf(string path, object record)
    {
        // Enum.Parse throws on an unknown name without telling which record is meant, so the
        // folder is compared first.
        Content.Require("word of Area for the folder", AreaOf(path), Enum.GetNames<Area>(), record);
        return Enum.Parse<Area>(AreaOf(path));
    }

    /// <summary>Every species in a herd must be opened by some level of the airship in this world, or it would never come.</summary>
    static void CheckHerd(HerdRow[] herd, Area world)
    {
        string[] welcome = [.. WorldBook.SpeciesIn(world).Select(static genus => genus.Name)];
        foreach (var row in herd) Content.Require($"species of {world}", row.Genus.Name, welcome, row);
    }

    static void CheckThings(Place place, ThingPlan[] things)
    {
        foreach (var thing in things)
            foreach (string prop in thing.Props)
            {
                CheckProp(place, prop, thing);
                // PieceBuilder reads the perch of each alternative without a null check when it
                // places the animal, so one prop without a perch is enough to refuse the thing.
                if (thing.IsOnTop && Scenery.About(place.Name, prop).Perch is null)
                    throw Content.Wrong(thing, "", $"{prop} has no \"perch\" on which somebody could wait");
            }
    }

    static void CheckScattered(Place place, params Scattered?[] all)
    {
        // OfType drops the nulls of zones that have no list of their own.
        foreach (var scattered in all.OfType<Scattered>())
            foreach (string prop in scattered.Props) CheckProp(place, prop, scattered);
    }

    static void CheckSurfaces(Place place, Dictionary<string, SurfacePlan> surfaces)
    {
        foreach (var (letter, surface) in surfaces)
        {
            // Drawings are matched one character at a time. Both callers come here before they
            // check a piece with surfaces keyed by char.
            if (letter.Length != 1) throw Content.Wrong(surface, "", $"\"{letter}\" is no letter of a drawing");
            foreach (string colour in surface.Rim is { } rim ? [.. surface.Colours, rim] : surface.Colours)
                if (!PaintNames.Of(Paint.Land).Contains(colour)) throw Content.Unknown("land colour", colour, PaintNames.Of(Paint.Land), surface);
            foreach (string prop in (string[])[.. surface.Props.Props, .. surface.Sides,
                .. surface.Ends ?? [], .. surface.Rail is { } rail ? [rail] : Array.Empty<string>()])
                CheckProp(place, prop, surface);
            if (surface.Does != SurfaceEffect.Wall && surface.Height > 0) throw Content.Wrong(surface, "height", "only a wall rises above the track");
            if (surface.Does == SurfaceEffect.Wall && surface.Sides.Length == 0)
                throw Content.Wrong(surface, "", "a wall needs \"sides\": props that it is built of");
        }
    }

    static void CheckProp(Place place, string prop, object record)
    {
        if (HazardTemplates.NeedNoProp.Contains(prop)) return;
        var known = SceneryStore.NamesIn(place);
        if (!known.Contains(prop)) throw Content.Unknown("prop", prop, known, record);
    }

    internal static void CheckPiece(PiecePlan piece, Dictionary<char, SurfacePlan> surfaces, ThingPlan[] letters)
    {
        string known = string.Concat(letters.Select(static thing => thing.Letter).Concat(surfaces.Keys).Distinct());
        foreach (string row in piece.Plan) CheckRow(piece, row, known);
        // Must stay before the map and the bank count. A plan with no rows passes the loop above
        // untouched, and is stopped only here.
        if (piece.Fault() is { } fault) throw Content.Wrong(piece, "plan", fault);
        var map = new SurfaceMap(piece, surfaces);
        if (Enumerable.Range(0, map.Columns).Any(column => map.Surface(0, column) is not null || map.Surface(map.Rows - 1, column) is not null))
            throw Content.Wrong(piece, "plan", "the first and the last row have to be plain ground, where other pieces join");
        // Fewer banks than tiles are fine, as the remaining tiles keep all their variants. With 12
        // rows there are 3 tiles, and a fourth bank would never be read.
        if (piece.Banks.Length > piece.Tiles)
            throw Content.Wrong(piece, "banks", $"there are {piece.Banks.Length} banks; did you mean {piece.Tiles}, one for each tile?");
    }

    static void CheckRow(PiecePlan piece, string row, string known)
    {
        // The commonest width is the measure, not the first row's: with widths 12, 10, 10, 10 the
        // row of 12 is reported. Whether the width is even is left to Fault.
        int usual = piece.Plan.CountBy(static other => other.Length).MaxBy(static width => width.Value).Key;
        if (row.Length != usual) throw Content.WrongText(piece, row, $"this row has {row.Length} letters; did you mean {usual}, like the others?");
        foreach (char letter in row)
            if (!PiecePlan.IsLand(letter) && !known.Contains(letter))
                throw Content.WrongText(piece, row, $"nothing is said about the letter \"{letter}\"; there are {known}");
    }
}
