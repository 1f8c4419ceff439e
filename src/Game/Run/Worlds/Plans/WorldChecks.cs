namespace Trovano;

/// <summary>A world is right when all its pieces can be built, and everything that stands on them exists.</summary>
static class WorldChecks
{
    [ContentCheck("Worlds/*/World.json")]
    static void CheckWorld(string path)
    {
        var world = Content.Read<WorldPlan>(path);
        var place = Place.Named(world.Place);
        foreach (string zone in world.Zones)
            if (!place.Zones.ContainsKey(zone)) throw Content.Unknown($"zone of {world.Place}", zone, place.Zones.Keys, world);
        CheckThings(place, world.Things);
        CheckScattered(place, world.Decoration, world.Obstacles);
        foreach (string sight in world.Sights) CheckProp(place, sight, world);
        if ((world.Start ?? world.Lender.Start) is not { } start) throw Content.Wrong(world, "", "a run needs a piece to start on");
        CheckPiece(start, [.. world.Lender.Things, .. world.Things]);
    }

    [ContentCheck("Worlds/*/Zones/*.json")]
    static void CheckZone(string path)
    {
        var world = WorldPlan.Of(path.Split('/') is ["Worlds", var area, ..] ? area : "Savannah");
        var place = Place.Named(world.Place);
        var zone = Content.Read<ZonePlan>(path);
        if (Texts.Get(zone.Title) is null) throw Content.Wrong(zone, "title", $"there is no text \"{zone.Title}\"");
        if (zone.Pieces.Count == 0 && world.Borrows is null) throw Content.Wrong(zone, "pieces", "there is nothing to lay here");
        CheckThings(place, zone.Things);
        CheckScattered(place, zone.Decoration, zone.Obstacles);
        ThingPlan[] letters = [.. world.Things, .. zone.Things];
        foreach (var piece in zone.Pieces.Values) CheckPiece(piece, letters);
        if (zone.Gate is { } gate) CheckPiece(gate, letters);
    }

    static void CheckThings(Place place, ThingPlan[] things)
    {
        foreach (var thing in things)
            foreach (string prop in thing.Props) CheckProp(place, prop, thing);
    }

    static void CheckScattered(Place place, params Scattered?[] all)
    {
        foreach (var scattered in all.OfType<Scattered>())
            foreach (string prop in scattered.Props) CheckProp(place, prop, scattered);
    }

    static void CheckProp(Place place, string prop, object record)
    {
        var known = SceneryStore.NamesIn(place);
        if (!known.Contains(prop)) throw Content.Unknown("prop", prop, known, record);
    }

    static void CheckPiece(PiecePlan piece, ThingPlan[] letters)
    {
        if (piece.Fault() is { } fault) throw Content.Wrong(piece, "plan", fault);
        foreach (var (letter, _) in piece.Things())
            if (!Array.Exists(letters, thing => thing.Letter == letter)) throw Content.Wrong(piece, "plan", $"nothing is said about the letter \"{letter}\"");
    }
}
