/*
 * Reads a boss file and compares the names in it with the worlds, zones, skins and languages that
 * exist. It then tries out the boss's run numbers and passes its track pieces to WorldChecks, with
 * the surfaces and things that its zone allows.
 */
namespace Trovano;

/// <summary>Checks that the boss's world, its animals and every piece of its track exist.</summary>
static class BossChecks
{
    [ContentCheck("Bosses/*.json")]
    static void Check(string path)
    {
        var boss = Content.Read<Boss>(path);
        Content.Require("world", boss.World.ToString(), Content.Folders("Worlds"), boss);
        var world = WorldPlan.Of(boss.World.ToString());
        Content.Require($"zone of {boss.World}", boss.Zone, world.Zones, boss);
        Content.Require($"skin of {boss.Animal}", boss.Prize, AnimalLook.Skins(boss.Animal.Name), boss);
        if (boss.Visitor is { } visitor) Content.Require($"skin of {boss.Animal}", visitor, AnimalLook.Skins(boss.Animal.Name), boss);
        Content.Require("skin", boss.Mount, AnimalLook.AllSkins, boss);
        foreach (string language in boss.Trick.Keys) Content.Require("language", language, Languages.All, boss.Trick);
        // The numbers are filled into a new animal of the class this species runs with, which is
        // then dropped.
        boss.Run?.Fill((Animal)Activator.CreateInstance(AnimalTemplates.ClassOf(AnimalLook.Shape(boss.Animal.Name).Run))!, "herd");
        boss.Run?.Part("herd")?.Fill(new HurlstormAI());
        // Start is not part of Pieces, so a boss with a start piece alone is rejected too.
        if (boss.Pieces.Count == 0) throw Content.Wrong(boss, "pieces", "there is nothing to lay here");
        var zone = ZonePlan.Of(boss.World.ToString(), boss.Zone);
        // For the same reason Start is put in front here, or it would go unchecked.
        foreach (var piece in boss.Pieces.Values.Prepend(boss.Start))
            WorldChecks.CheckPiece(piece, WorldBuilder.SurfacesOf(world, zone), BossTracks.ThingsOf(boss, world, zone));
    }
}
