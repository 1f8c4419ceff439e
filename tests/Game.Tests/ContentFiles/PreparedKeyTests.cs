namespace Game.Tests.ContentFiles;

public sealed class PreparedKeyTests : FreshGame
{
    /// <summary>The check of prepared saves has its own list of keys, which has to match what the features really save.</summary>
    [Fact]
    public void What_a_prepared_save_may_set_is_saved_by_the_game_under_that_kind()
    {
        EnterTheZoo();
        // These saved values are created when they are first needed.
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            _ = (species.hasZooSlot, species.enclosureBuilt, species.hatExperience, species.hatRewardCount);
        foreach (var skin in AnimalManager.Instance.GetAnimalsMeta().SelectMany(static species => species.animalVariantsMeta)) _ = skin.hasBeenBred;
        foreach (string pet in EvolutionDataController.freeAnimals) _ = EvolutionManager.Instance.data.GetAnimalEvolutionData(pet);
        AreSavedAs<CloudInt>(PreparedKeys.Numbers().Keys);
        AreSavedAs<CloudBool>(PreparedKeys.Flags);
        AreSavedAs<CloudCurrencyInt>(PreparedKeys.Currencies);
        Assert.All([.. PreparedKeys.Numbers().Keys, .. PreparedKeys.Flags], static key =>
            Assert.Equal((key, PreparedKeys.PolicyOf(key)), (key, Policy(DataManager.CloudPrefs[key]))));

        static PersistenceType Policy(IPersistent saved) => saved is CloudInt number ? number.PersistenceType : ((CloudBool)saved).PersistenceType;
    }

    static void AreSavedAs<T>(IEnumerable<string> keys) => Assert.All(keys, static key => Assert.IsType<T>(DataManager.CloudPrefs.GetValueOrDefault(key)));
}
