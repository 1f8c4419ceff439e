/*
 * Goes through the special events in the festivals' data file and throws at the first record that
 * breaks a rule. Each id is tested for forbidden words; a festival made from data alone is then
 * looked up by its word in the shop table, the mission table, the themes and the texts. The local
 * checks of RequireWhole share one list of gaps, which becomes a single error after the last of
 * them.
 */
namespace Trovano;

/// <summary>
/// If a festival lacked something, all players would notice it in its first hour. So each festival that the
/// calendar can bring has to be complete.
/// </summary>
static class FestivalCheck
{
    const string Exchange = "Ostrix/Config/SpecialExchange", Missions = "Ostrix/Config/SpecialEventMission", Year = "{year}";

    [ContentCheck("Publisher/Online/Festivals.json")]
    static void Check(string path)
    {
        foreach (var record in Content.Read<ContentPart>(path).Records(OnlineParameConstants.SPECIAL_EVENT_DATA))
        {
            string id = record.Read("eventId", "");
            // With one of these words in its id, an event's tokens would be taken for another reward. An "_" would break the name of its home button.
            foreach (string word in (string[])["_", "coin", "energy", "badge", "diamond"])
                if (id.Contains(word, StringComparison.OrdinalIgnoreCase)) throw record.Wrong("eventId", $"\"{id}\" must not hold \"{word}\"");
            // For an id such as "halloween{year}" the placeholder is cut out first, so
            // FestivalWord.Of gets "halloween". Events with another "$type" are done after the id
            // test.
            if (record.Read("$type", "") == nameof(GenericSeasonalOnlineSpecialEventData)) RequireWhole(record, FestivalWord.Of(id.Replace(Year, "")));
        }
    }

    /// <param name="word">The word for the festival in tables and texts: "halloween".</param>
    static void RequireWhole(ContentPart festival, string word)
    {
        // Has to come before the parse, because Enum.Parse answers an empty or unknown name with
        // an exception that doesn't name the record.
        Content.Require("kind of festival", festival.Read("EventType", ""), Enum.GetNames<EventType>(), festival);
        var kind = Enum.Parse<EventType>(festival.Read("EventType", ""));
        var lacking = new List<string>();
        CheckShop();
        CheckMissions();
        CheckLook();
        if (lacking.Count > 0) throw festival.Wrong("eventId", $"the festival \"{word}\" lacks {string.Join("; ", lacking)}");

        void Need(string what, bool has, string where)
        {
            if (!has) lacking.Add($"{what} in {where}");
        }

        void CheckShop()
        {
            // A row may list several groups with spaces between them, and one that begins with the
            // festival's word is enough. OfType drops rows for which Create returned null.
            var goods = ConfigTable.Rows(Exchange).Select(SpecialEventExchangeData.Create).OfType<SpecialEventExchangeData>()
                .Where(row => row.group.Split(' ').Any(group => FestivalOf(group) == word)).ToList();
            var animals = Sold("animal");
            Need($"an animal in the group \"{word}_animal\"", animals.Count > 0, Exchange);
            foreach (var animal in animals)
                Need("\"onlySpawnsIfPurchased\" for its animal, which would run in every herd,",
                    IsOnlyExchanged(animal.rewardId.Split('|')[0]), "the skin's \"collect\"");
            // The animals are a part of the goods, so equal counts mean that nothing else is sold.
            if (kind == EventType.Puzzle) Need("nothing but animals, which are its pictures,", animals.Count == goods.Count, Exchange);
            else
                foreach (string thing in (string[])["decoration", "hat"]) Need($"a {thing} in the group \"{word}_{thing}\"", Sold(thing).Count > 0, Exchange);

            List<SpecialEventExchangeData> Sold(string things) => goods.FindAll(row => row.group.EndsWith("_" + things, StringComparison.Ordinal));
        }

        void CheckMissions()
        {
            // The last column holds the festival's word. The trim keeps white space at the row's
            // end from sticking to it, which would make the comparison fail.
            var missions = ConfigTable.Rows(Missions).Select(static row => row.Trim().Split(',')).Where(row => row[^1] == word).ToList();
            Need("a mission of its own", missions.Count > 0, Missions);
            Need("a long mission, \"AllProps\", with a hat", missions.Exists(static row => row[4].StartsWith("hat_", StringComparison.Ordinal)), Missions);
        }

        void CheckLook()
        {
            // One of the two is enough, but it must stand in the record: a theme that would come
            // from the usual look is not seen here.
            Need("a dress, or a map of its own,",
                ThemeBook.Has(festival.Read("WorldTheme", "")) || ThemeBook.Has(festival.Read("StandaloneZoneConfig", "")), "Zoo/Themes or Zoo/Maps");
            var looks = new GenericSeasonalEventOnlineSpecialEventDataDefaultsProvider();
            Need("the usual look of its kind", looks.GetDefaultsForEventId(new() { EventType = kind }) is not null, "Events/UsualLooks.json");
            Need("a text \"festivalName" + word + "\"", Engine.Texts.Terms.Contains("festivalName" + word), "Texts/*/Festivals.json");
        }
    }

    /// <summary>
    /// An unknown species or skin, or a skin without "collect", counts as false and is reported
    /// like a missing mark.
    /// </summary>
    static bool IsOnlyExchanged(string skin) =>
        AnimalTemplates.SpeciesOf(skin) is { } species && AnimalLook.FindSkin(species, skin)?.Collect?.Read("onlySpawnsIfPurchased", false) == true;

    /// <summary>
    /// "halloween_hat" gives "halloween"; a group without "_" is returned whole.
    /// </summary>
    static string FestivalOf(string group) => group.Split('_')[0];
}
