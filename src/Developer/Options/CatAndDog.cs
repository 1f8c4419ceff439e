namespace Trovano;

[Option("Cat and dog")]
static class CatAndDog
{
    /// <summary>As if the publisher had opened it, until the game ends, and for as long as one wants to try it.</summary>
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
