namespace Trovano;

/// <summary>Scenes over the zoo of a player who has come some way, on whose day the publisher has opened everything.</summary>
abstract class OfferScenes : GameScenes
{
    /// <summary>Times of a record that is open now.</summary>
    protected static string ThisWeekend => $"\"open\": \"on\", \"start_time\": \"{Time.Calendar.AddDays(-1):yyyyMMdd}\", \"end_time\": \"{Time.Calendar.AddDays(2):yyyyMMdd}\"";

    /// <param name="record">What the publisher says, and the manager that reads it again.</param>
    protected void AtHome(Action then, string language = "en", int level = 12, (int, int)? size = null, params (string Key, string Value, Func<Component> Reader)[] records)
    {
        Texts.Language = language;
        OpenZoo(level);
        OnBoard((1, () =>
        {
            EconomyManager.Instance.EarnMoney(48_250, "scene", "scene");
            foreach (var (key, value, reader) in records)
            {
                PublisherLink.Publisher.Parameters.Change(key, value);
                reader().OnCreate();
            }
            then();
        }));
        (Size, Seconds) = (size ?? (720, 1280), 12);
    }
}
