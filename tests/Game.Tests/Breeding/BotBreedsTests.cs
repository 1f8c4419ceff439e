namespace Game.Tests.Breeding;

public sealed class BotBreedsTests : BreedingGame
{
    /// <summary>The bot only taps. The chance of a match and the waiting time are changed for the test.</summary>
    [Fact]
    public void It_finds_a_pair_welcomes_the_baby_and_takes_it_along()
    {
        const int atMost = 2400;
        CheatOptions.Current.DebugBreeding = true;
        foreach (var skin in AnimalManager.Instance.GetAnimalsMeta().SelectMany(static species => species.animalVariantsMeta)) skin.breedingTime = 0.002f;
        Bot.Start(4);
        for (int second = 0; second < atMost && Breeding.ridesWithABaby == 0; second++) Frames(60);
        Assert.True(Breeding.GetBabyCollectionCount() > 0, "No baby was born");
        Assert.True(Breeding.ridesWithABaby > 0, "No baby came along");
        NothingWentWrong();
    }
}
