/*
 * Stops a wrong animal file with an error that says what is wrong and often suggests a correction.
 * Files directly in Animals go through CheckSpecies, those one folder deeper through CheckSkin.
 * Both read the file and pass pieces of it to helpers that return quietly or throw, so the first
 * mistake ends the check of that file.
 */
using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>Checks that everything exists which the file of a species or of a skin refers to.</summary>
static class SpeciesChecks
{
    [ContentCheck("Animals/*.json")]
    static void CheckSpecies(string path)
    {
        var file = Content.Read<Species>(path);
        CheckHome(file.Home);
        Habitat.Require(file.Habitat, file);
        Sounds.Require(file.Voice.Voice, file.Voice);
        // The filled objects are thrown away; filling them here lets a failure show during the
        // check.
        file.Zoo?.Fill(new AnimalMeta());
        file.Collect?.Fill(new AnimalVariantMeta());
        CheckLanguages(file.Texts);
        foreach (var (language, texts) in file.Texts) texts.Check(language);
        CheckName(Path.GetFileNameWithoutExtension(path), file);
        // Inherited texts don't count, because SpeciesBook skips inherited names and the species
        // would be called after its file.
        if (file.Home.World != Area.None && (!file.Texts.TryGetValue(Languages.First, out var own) || Content.Inherits(file, own)))
            throw Nameless(file, "a species", "zebra");
    }

    static void CheckHome(Home home)
    {
        if (home.World == Area.None) return;
        // With 5 levels, level 7 gives 5 and level 0 gives 1, so any difference means out of
        // range, and the clamped value is the suggestion.
        int levels = WorldBook.LevelsOf(home.World), nearest = Math.Clamp(home.Level, 1, levels);
        if (home.Level != nearest)
            throw Content.Wrong(home, "level", $"level is {home.Level}, but {home.World} has levels from 1 to {levels}; did you mean {nearest}?");
        string[] zones = WorldPlan.Of(home.World.ToString()).Zones;
        foreach (string zone in home.Zones)
            if (!zones.Contains(zone)) throw Content.Unknown($"zone of {home.World}", zone, zones, home);
    }

    /// <summary>The name of a species is the beginning of saved keys, paths and the names of its skins, so only small letters are allowed.</summary>
    static void CheckName(string name, Species file)
    {
        // "Zebra_2" becomes "zebra", which differs from the file's name and so is suggested
        // instead.
        string plain = Regex.Replace(name.ToLowerInvariant(), "[^a-z]", "");
        if (name != plain) throw Content.Wrong(file, "", $"the file of a species is named in small letters only; did you mean \"{plain}.json\"?");
        if (GenusName.Parse(name) is var genus && (genus.IsGroup || genus == GenusName.none))
            throw Content.Wrong(file, "", $"the game keeps the name \"{name}\" for itself");
    }

    /// <summary>
    /// The number suggested for a misnamed skin counts that file too: beside zebra1 and zebra2,
    /// Skins gives 4 names with the natural one, so zebra3 is proposed.
    /// </summary>
    [ContentCheck("Animals/*/*.json")]
    static void CheckSkin(string path)
    {
        var skin = Content.Read<AnimalSkin>(path);
        skin.Collect?.Fill(new AnimalVariantMeta());
        CheckLanguages(skin.Texts);
        foreach (var (language, texts) in skin.Texts) texts.Check(language);

        string species = Path.GetFileName(Path.GetDirectoryName(path))!;
        // The folder of a group doesn't tell the species, so the file must name a known one
        // itself.
        if (Array.Exists(GenusName.Groups, group => group.Name == species)) Content.Require("species", skin.Species, AnimalLook.All, skin);
        else if (skin.Shape is not null)
            throw Content.Wrong(skin, "shape", "a skin has the shape of its species; only animals of a group may have one of their own");
        else if (!AnimalLook.All.Contains(species)) throw Content.Unknown("species for the folder", species, AnimalLook.All, skin);
        else if (!AnimalLook.IsNamedAsASkin(Path.GetFileNameWithoutExtension(path), species))
            throw Content.Wrong(skin, "",
                $"a skin is named as its species, with a number from 1 on; did you mean \"{species}{AnimalLook.Skins(species).Length - 1}.json\"?");
        if (!skin.Texts.ContainsKey(Languages.First)) throw Nameless(skin, "a skin", "zebra/zebra1");
    }

    /// <summary>While the file is being written its name is enough. Players must not see that.</summary>
    static ContentError Nameless(object file, string what, string example) =>
        Content.Wrong(file, "", $"{what} needs \"texts\": what it is called in each language, as in Animals/{example}.json");

    static void CheckLanguages<T>(Dictionary<string, T> texts)
    {
        foreach (string language in texts.Keys)
            if (!Languages.All.Contains(language)) throw Content.Unknown("language", language, Languages.All, texts);
    }
}
