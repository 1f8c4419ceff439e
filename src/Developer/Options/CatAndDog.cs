namespace Trovano;

[Option("Cat and dog")]
static class CatAndDog
{
    /// <summary>Puts the cat and the dog on sale as the publisher would. This lasts until the game ends.</summary>
    public static bool SellCatAndDog
    {
        get => EpicAnimalManager.Existing?.IsEnable() == true;
        set
        {
            PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.EPIC_ANIMAL_DATA, value ? """{ "open": "on", "timeLimit": 36500 }""" : "");
            EpicAnimalManager.Existing?.OnCreate();
        }
    }
}
