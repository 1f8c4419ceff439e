/*
 * Sets the stage for festival scenes: a table of dates, and Open, which moves the calendar, opens
 * the zoo and then runs the scene's own action. Derived scenes name a key of the table and supply
 * the action. The date has to be set before the zoo opens, so that the festival is already running
 * when the action asks for it.
 */
using System.Collections.Frozen;

namespace Trovano;

/// <summary>Scenes in the middle of a festival, for a player to whom everything is open.</summary>
abstract class FestivalDayScenes : RideScenes
{
    /// <summary>
    /// Keys for dates that need special treatment, shared so that derived classes can leave them
    /// out of their lists or ask for them by name.
    /// </summary>
    protected const string LastNight = "LastNight", Pictures = "Pictures", LastOfPictures = "LastOfPictures";

    protected static readonly FrozenDictionary<string, DateTime> days = new Dictionary<string, DateTime>
    {
        ["NewYear"] = new(2027, 2, 5, 17, 0, 0), ["Easter"] = new(2027, 3, 26, 10, 0, 0),
        ["Birthday"] = new(2027, 6, 5, 10, 0, 0), ["Buffalo"] = new(2027, 7, 15, 10, 0, 0),
        [Pictures] = new(2027, 8, 24, 10, 0, 0), ["Moon"] = new(2027, 9, 12, 17, 0, 0),
        ["Halloween"] = new(2027, 10, 24, 17, 0, 0), ["Christmas"] = new(2027, 12, 20, 10, 0, 0),
        [LastNight] = new(2027, 11, 3, 17, 0, 0), [LastOfPictures] = new(2027, 8, 30, 10, 0, 0),
    }.ToFrozenDictionary();

    protected static SpecialEventManager Events => SpecialEventManager.Instance;
    /// <summary>
    /// Null if no festival runs or if it is of another type, so scenes that use it rely on BeginOn.
    /// </summary>
    protected static SpecialEventFestival? Festival => Events.Festival as SpecialEventFestival;

    /// <summary>
    /// An unknown festival name throws in BeginOn. Without a size the picture is 720 by 1280.
    /// </summary>
    protected void Open(string festival, Action then, string? language = null, (int, int)? size = null, float seconds = 8)
    {
        BeginOn(festival);
        Language = language;
        OpenZoo(9, 3);
        UIPopupManager.Instance.StaySilent();
        OnBoard((4, then));
        (Size, Seconds) = (size ?? (720, 1280), seconds);
    }

    /// <summary>Sets the calendar to this festival, for a player who has known the game for weeks.</summary>
    protected static void BeginOn(string festival)
    {
        Time.KeepUp(Time.Calendar);
        Time.KeepUp(days[festival]);
        PublisherLink.PlayersDay = 40;
    }
}
