namespace Game.Tests.Animals;

public class CatalogueTests : FreshGame
{
    public CatalogueTests() => EnterTheZoo();

    [Fact]
    public void Every_species_has_its_place_in_one_world_or_in_none()
    {
        var all = AnimalManager.Instance.GetAnimalsMeta();
        Assert.Equal(GenusName.All.Select(genus => genus.Name).Order(), all.Select(s => s.genusName.Name).Order());
        Assert.Equal(ZooAirshipType.OCEAN, AnimalManager.Instance.GetAnimalAirshipType(AnimalManager.Instance.GetAnimalMeta(GenusName.whale)));
        NothingWentWrong();
    }

    [Fact]
    public void Every_species_of_a_world_runs_in_one_of_its_herds_and_tells_from_where_on()
    {
        var all = AnimalManager.Instance.GetAnimalsMeta();
        Assert.Empty(all.Where(s => s.isRegularAnimal && Herds.FirstZoneOf(s.area, s.genusName) < 0).Select(s => s.genusName));
        Assert.DoesNotMatch(@"\d", all.Single(s => s.genusName == GenusName.zebra).SpawnLocationString);
        Assert.Matches(@"[1-9],?000 m", all.Single(s => s.genusName == GenusName.trex).SpawnLocationString);
    }

    [Fact]
    public void German_joins_the_plural_of_many_species_to_longer_words()
    {
        Texts.Language = "de";
        string[] ranks = [.. ((GenusName[])[GenusName.giraffe, GenusName.elephant, GenusName.zebra]).Select(static genus => HatManager.RankText(AnimalManager.Instance.GetAnimalMeta(genus)!, 2))];
        Assert.Equal(["Giraffen-Kumpel", "Elefanten-Kumpel", "Zebra-Kumpel"], ranks);
    }

    [Theory]
    [InlineData("zebra3", "Worlds/Savannah/Animals/zebra3", "Worlds/Savannah/Animals/Anims/zebra")]
    [InlineData("horse0", "Worlds/Tutorial/Animals/horse0", "Worlds/Tutorial/Animals/Anims/horse")]
    public void Templates_are_asked_for_by_world_and_skin(string skin, string template, string moves)
    {
        var variant = AnimalManager.Instance.GetAnimalVariant(skin)!;
        Assert.Equal((template, moves), (variant.bundleAnimalPrefabPath, variant.bundleAnimalAnimationPath));
    }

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
        var namesakes = AnimalManager.Instance.GetAnimalsMeta()
            .Where(species => species.animalVariantsMeta.Count > 0)
            .GroupBy(species => Texts.Get(species.LocalizationTermName))
            .Where(named => named.Count() > 1)
            .Select(named => $"{named.Key}: {string.Join(", ", named.Select(species => species.genusName))}");
        Assert.Empty(namesakes);
    }

    /// <summary>Who rides out for a rare one has to know it in the herd. What wears something of its own is known by that.</summary>
    [Fact]
    public void No_skin_looks_like_another_of_its_species()
    {
        const float alike = 0.1f;
        (Pigment Part, float Share)[] seen = [(Pigment.Main, 0.5f), (Pigment.Back, 0.3f), (Pigment.Belly, 0.2f)];
        var twins = from species in AnimalLook.All let plain = AnimalLook.Skins(species).Where(skin => AnimalLook.Wear(species, skin) is not { HasParts: true }).ToArray()
            from one in plain from other in plain where string.CompareOrdinal(one, other) < 0 && Distance(species, one, other) < alike select $"{one} and {other}";
        Assert.Empty(twins);

        float Distance(string species, string one, string other)
        {
            Colour[] a = AnimalLook.Skin(species, one).Colours, b = AnimalLook.Skin(species, other).Colours;
            return seen.Sum(part => part.Share * Apart(a[(int)part.Part], b[(int)part.Part]));
        }

        static float Apart(Colour a, Colour b) => new Vector3(a.R - b.R, a.G - b.G, a.B - b.B).Length();
    }

    /// <summary>A blank card is all that a player would see of a missing text.</summary>
    [Theory, MemberData(nameof(EveryLanguage))]
    public void Every_skin_has_a_name_and_a_story_and_every_level_tells_what_it_teaches(string language)
    {
        Texts.Language = language;
        var missing = new List<string>();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (species.animalVariantsMeta.Count == 0) continue;
            var names = species.animalVariantsMeta.Select(v => Texts.Get(v.LocalizationTermName, language)).ToList();
            missing.AddRange(names.GroupBy(static name => name).Where(static same => same.Count() > 1 || same.Key == "").Select(same => $"{species.genusName}: \"{same.Key}\" is the name of {same.Count()}"));
            missing.AddRange(species.animalVariantsMeta.Where(static v => v.Flavour == "").Select(static v => $"{v.id} has no story"));
            for (int level = 0; level < species.upgradeModifiers.Count; level++)
                if (species.GetLocalisedUpgradeString(level) == "") missing.Add($"{species.genusName} {species.upgradeModifiers[level].key}");
        }
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }
}
