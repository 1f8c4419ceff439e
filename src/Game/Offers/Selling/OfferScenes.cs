namespace Trovano;

/// <summary>Scenes in the zoo of a player who has come some way. The publisher's records that a scene needs are open.</summary>
abstract class OfferScenes : GameScenes
{
    /// <summary>The times for a record that is open now.</summary>
    protected static string ThisWeekend =>
        $"\"open\": \"on\", \"start_time\": \"{Time.Calendar.AddDays(-1):yyyyMMdd}\", \"end_time\": \"{Time.Calendar.AddDays(2):yyyyMMdd}\"";

    /// <param name="record">The publisher's records for this scene, each with the manager that has to read it again.</param>
    protected void AtHome(Action then, string? language = null, int level = 12,
        (int, int)? size = null, params (string Key, string Value, Func<Component> Reader)[] records)
    {
        Language = language;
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
