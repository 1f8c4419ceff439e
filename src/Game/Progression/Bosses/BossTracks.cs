namespace Trovano;

/// <summary>Builds the boss levels of a world: the land of one of its zones, with a track and animals of their own.</summary>
static class BossTracks
{
    public static BossMissionLevel[] Of(string area, ZoneDef[] zones, Func<LevelChunk, LevelChunk> keep)
    {
        var world = WorldPlan.Of(area);
        return [.. BossBook.In(Enum.Parse<Area>(area)).Select(boss => Build(area, world, boss, zones[Array.IndexOf(world.Zones, boss.Zone)], keep))];
    }

    static BossMissionLevel Build(string area, WorldPlan world, Boss boss, ZoneDef land, Func<LevelChunk, LevelChunk> keep)
    {
        var zone = ZonePlan.Of(area, boss.Zone);
        var builder = new PieceBuilder(area, WorldBuilder.SurfacesOf(world, zone), ThingsOf(boss, world, zone))
        {
            Sights = zone.Sights.Length > 0 ? zone.Sights : world.Sights
        };
        var track = land.Copy();
        track.herdAnimals = WorldBuilder.SpawnsOf(boss.Herd);
        track.metersPerAnimal = boss.MetresPerAnimal;
        track.transitionChunk = null;
        track.randomObstacleChance = 0;
        track.levelChunks = [.. boss.Pieces.Select(piece => keep(builder.Build(boss.Skin + piece.Key, piece.Value)))];
        return new() { zones = [track], startChunkOverride = keep(builder.Build(boss.Skin + "Start", boss.Start)), startingAnimal = boss.Mount };
    }

    /// <summary>The things that letters stand for on the track. If a letter is used twice the later thing counts.</summary>
    public static ThingPlan[] ThingsOf(Boss boss, WorldPlan world, ZonePlan zone) =>
        [.. world.Lender.Things, .. world.Things, .. zone.Things, .. boss.Things, new(Boss.Letter, [], boss.Animal) { IsBoss = true }];
}
