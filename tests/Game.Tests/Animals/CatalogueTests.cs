/*
 * Checks the catalogue of species as a whole: worlds, herds, templates, texts in each language,
 * and whether skins can be told apart and unlocked. Most tests gather the offenders in a list that
 * must be empty, so that a failure names them all at once. The test of looks compares colours
 * weighted by the share of the body that each covers, which SharesOf works out from the mesh.
 */
namespace Game.Tests.Animals;

public class CatalogueTests : FreshGame
{
    /// <summary>
    /// The test framework makes a new instance for each case, so each one enters the zoo afresh.
    /// </summary>
    public CatalogueTests() => EnterTheZoo();

    [Fact]
    public void Every_species_has_its_place_in_one_world_or_in_none()
    {
        var all = AnimalManager.Instance.GetAnimalsMeta();
        // Both lists are sorted, so order doesn't matter, but a missing, unknown or doubled
        // species fails.
        Assert.Equal(GenusName.All.Select(genus => genus.Name).Order(), all.Select(s => s.genusName.Name).Order());
        Assert.Equal(ZooAirshipType.OCEAN, AnimalManager.Instance.GetAnimalAirshipType(AnimalManager.Instance.GetAnimalMeta(GenusName.whale)));
        NothingWentWrong();
    }

    [Fact]
    public void Every_species_of_a_world_runs_in_one_of_its_herds_and_tells_from_where_on()
    {
        var all = AnimalManager.Instance.GetAnimalsMeta();
        // A negative zone means that no herd of that world has the species.
        Assert.Empty(all.Where(s => s.isRegularAnimal && Herds.FirstZoneOf(s.area, s.genusName) < 0).Select(s => s.genusName));
        // The zebra's text must name no distance at all, while the trex is met only after some
        // thousand metres; the comma is optional.
        Assert.DoesNotMatch(@"\d", all.Single(s => s.genusName == GenusName.zebra).SpawnLocationString);
        Assert.Matches(@"[1-9],?000 m", all.Single(s => s.genusName == GenusName.trex).SpawnLocationString);
    }

    [Fact]
    public void German_joins_the_plural_of_many_species_to_longer_words()
    {
        Texts.Language = "de";
        // Giraffe and Elefant gain letters where they are joined, Zebra does not, so a plain
        // joining of the singular would fail.
        string[] ranks = [.. ((GenusName[])[GenusName.giraffe, GenusName.elephant, GenusName.zebra]).Select(
            static genus => HatManager.RankText(AnimalManager.Instance.GetAnimalMeta(genus)!, 2))];
        Assert.Equal(["Giraffen-Kumpel", "Elefanten-Kumpel", "Zebra-Kumpel"], ranks);
    }

    /// <summary>
    /// The template keeps the number of the skin, but the moves are shared by the species: zebra3
    /// moves like zebra.
    /// </summary>
    [Theory]
    [InlineData("zebra3", "Worlds/Savannah/Animals/zebra3", "Worlds/Savannah/Animals/Anims/zebra")]
    [InlineData("horse0", "Worlds/Tutorial/Animals/horse0", "Worlds/Tutorial/Animals/Anims/horse")]
    public void Templates_are_asked_for_by_world_and_skin(string skin, string template, string moves)
    {
        var variant = AnimalManager.Instance.GetAnimalVariant(skin)!;
        Assert.Equal((template, moves), (variant.bundleAnimalPrefabPath, variant.bundleAnimalAnimationPath));
    }

    /// <summary>
    /// An extra such as 0.15 is told as it is, while a multiplier is told by what exceeds 1: 1.3
    /// becomes 30% and 1.125 becomes 12.5%. The spaces in the expected text keep 130% from passing
    /// as 30%.
    /// </summary>
    [Theory]
    [InlineData(UpgradeKeys.lassooExtraSizeModifier, 0.15f, " 15% ")]
    [InlineData(UpgradeKeys.ticketValueMultiplier, 1.3f, " 30% ")]
    [InlineData(UpgradeKeys.waterSpeedMultiplier, 1.125f, " 12.5% ")]
    public void A_share_is_told_as_the_percentage_that_was_meant(UpgradeKeys key, float value, string told)
    {
        var zebra = AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!;
        Assert.Contains(told, zebra.GetTextDescribe(key, value, "zebra", "zebras", "Zebra", "Savannah"));
    }

    public static TheoryData<string> EveryLanguage => [.. Languages.All];

    [Theory, MemberData(nameof(EveryLanguage))]
    public void No_species_goes_by_the_name_of_the_one_it_is_built_like(string language)
    {
        Texts.Language = language;
        // Names are compared as the player reads them in this language, so two species clash even
        // if their terms differ. Species without variants are left out.
        var namesakes = AnimalManager.Instance.GetAnimalsMeta()
            .Where(species => species.animalVariantsMeta.Count > 0)
            .GroupBy(species => Texts.Get(species.LocalizationTermName))
            .Where(named => named.Count() > 1)
            .Select(named => $"{named.Key}: {string.Join(", ", named.Select(species => species.genusName))}");
        Assert.Empty(namesakes);
    }

    /// <summary>
    /// The player has to recognise a rare animal in the herd and his own animals at home. Variants that wear something special are recognised by
    /// that.
    /// </summary>
    [Fact]
    public void No_animal_looks_like_another_of_its_kind()
    {
        // Skins closer than this count as twins. If two differ by 0.3 in red on a part that covers
        // half the body, they are 0.5 * 0.3 = 0.15 apart, which is too little.
        const float alike = 0.185f;
        // The ordinal comparison takes each pair once and no skin with itself. Named skins are
        // judged together with those of the species whose body they use.
        var twins = from species in AnimalLook.All
            let shares = SharesOf(AnimalLook.Build(species).Get<MeshRenderer>()!.FarMesh!)
            let plain = AnimalLook.Skins(species).Concat(NamedSkins.All.Where(name => NamedSkins.Find(name)!.Body == species))
                .Where(skin => AnimalLook.FindSkin(species, skin) is not { HasParts: true }).ToArray()
            from one in plain from other in plain where string.CompareOrdinal(one, other) < 0
            where Apart(shares, AnimalLook.Skin(species, one).Colours, AnimalLook.Skin(species, other).Colours) < alike select $"{one} and {other}";
        Assert.Empty(twins);

        // Adds up the distance between the two colours of each slot, weighted by its share, so a
        // strong contrast on a tiny part counts for little.
        static float Apart(float[] shares, Colour[] a, Colour[] b) =>
            shares.Select((share, i) => share * new Vector3(a[i].R - b[i].R, a[i].G - b[i].G, a[i].B - b[i].B).Length()).Sum();
    }

    /// <summary>Which part of an animal's surface each of its colours covers.</summary>
    static float[] SharesOf(Mesh body)
    {
        var shares = new float[Skin.Slots];
        var (corners, triangles) = body.Data;
        // Three indices in a row make one triangle.
        for (int i = 0; i < triangles.Length; i += 3)
        {
            var a = corners[triangles[i]];
            // The length of the cross product is twice the triangle's area, but the factor drops
            // out when the shares are divided by their sum. The whole triangle counts for the slot
            // of its first corner.
            shares[a.Slot] += Vector3.Cross(corners[triangles[i + 1]].Position - a.Position, corners[triangles[i + 2]].Position - a.Position).Length();
        }
        float all = shares.Sum();
        return Array.ConvertAll(shares, share => share / all);
    }

    /// <summary>Species that come only with a festival have no pen.</summary>
    [Fact]
    public void No_skin_waits_for_more_than_its_pen_can_teach()
    {
        // The levels of a pen add up: if two of them teach 1 and 2 more skins, a skin that
        // requires 3 can still appear, but one that requires 4 never could. A species without a
        // base world is taught nothing, so its skins must require nothing.
        var never = from species in AnimalManager.Instance.GetAnimalsMeta()
            let taught = species.baseWorldMeta is null ? 0
                : species.upgradeModifiers.Where(static level => level.key == UpgradeKeys.additionalRareSkins).Sum(static level => level.value)
            from skin in species.animalVariantsMeta where skin.upgradeLevelRequired > taught select skin.id;
        Assert.Empty(never);
    }

    /// <summary>If a text were missing, the player would see an empty card.</summary>
    [Theory, MemberData(nameof(EveryLanguage))]
    public void Every_skin_has_a_name_and_a_story_and_every_level_tells_what_it_teaches(string language)
    {
        Texts.Language = language;
        var missing = new List<string>();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (species.animalVariantsMeta.Count == 0) continue;
            var names = species.animalVariantsMeta.Select(v => Texts.Get(v.LocalizationTermName, language)).ToList();
            // One name for two skins is as bad as an empty one, since the player couldn't tell
            // them apart by it.
            missing.AddRange(names.GroupBy(static name => name).Where(static same => same.Count() > 1 || same.Key == "")
                .Select(same => $"{species.genusName}: \"{same.Key}\" is the name of {same.Count()}"));
            missing.AddRange(species.animalVariantsMeta.Where(static v => v.Flavour == "").Select(static v => $"{v.id} has no story"));
            for (int level = 0; level < species.upgradeModifiers.Count; level++)
                if (species.GetLocalisedUpgradeString(level) == "") missing.Add($"{species.genusName} {species.upgradeModifiers[level].key}");
        }
        // The message lists each gap on its own line, so that one run shows all that a language
        // lacks.
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }
}
