/*
 * Checks Clans.json and throws at the first entry that breaks a rule. Check reads the file and
 * goes through its peoples, missions, tournaments, rewards and shop in turn, with CheckTexts for
 * names and descriptions and CheckAim for what a mission or tournament counts.
 */
using Publisher;

namespace Trovano;

/// <summary>Checks the clans that designers write for the game's server.</summary>
static class ClanChecks
{
    /// <summary>
    /// Compared with string.Length, which counts UTF-16 units: "Zoé" with a composed é is 3, while
    /// an emoji may take 2 or more.
    /// </summary>
    const int LongestName = 16, LongestAbout = 50;

    [ContentCheck("Publisher/Server/Clans.json")]
    static void Check(string path)
    {
        var file = Content.Read<ClansFile>(path);
        foreach (var people in file.Peoples)
        {
            // Comes first because CheckTexts uses this language to check the letters.
            Content.Require("language", people.Language, Languages.All, people);
            CheckTexts(people, "clans", people.Clans, LongestName);
            CheckTexts(people, "about", people.About, LongestAbout);
        }
        if (file.Missions.Length == 0 || file.Tournaments.Length == 0 || file.Shop.Length == 0)
            throw Content.Wrong(file, "missions", "each week needs missions, a tournament and something in its shop");
        foreach (var week in file.Missions)
            foreach (var aim in week) CheckAim(aim);
        foreach (var aim in file.Tournaments) CheckAim(aim);
        // A prize may hold several rewards: "badgex5,rewardcoinx8" is checked as two. Split does
        // not trim, so a space after the comma would become part of the next reward.
        foreach (string reward in file.Rewards.Concat(file.Prizes.SelectMany(static prize => prize.Split(',')))) RewardChecks.Require(reward, file);
        foreach (var ware in file.Shop) Content.Require("product", ware.Product, ProductData.Ids, ware);
    }

    /// <summary>
    /// The record must be a ClansFile.People, or the cast throws.
    /// </summary>
    static void CheckTexts(object record, string field, string[] texts, int longest)
    {
        string language = ((ClansFile.People)record).Language;
        foreach (string text in texts)
        {
            // The limit itself is allowed: a clan name of 16 passes, one of 17 throws.
            if (text.Length > longest) throw Content.WrongText(record, text, $"\"{text}\" has {text.Length} letters; there is room for {longest}");
            LetterChecks.Check(record, field, text, language);
        }
    }

    static void CheckAim(Aim aim)
    {
        if (aim.Land != "") Content.Require("land", aim.Land, Enum.GetNames<Area>(), aim);
        else if (aim.Measure == Measure.Jumps) throw Content.Wrong(aim, "measure", "jumps need a \"land\": without one the game counts each of them twice");
    }
}
