using static Trovano.UpgradeKeys;

namespace Trovano;

public sealed partial class AnimalMeta
{
    public string LocalizationTermSingular => $"Animal/{genusName}Singular";
    public string LocalizationTermPlural => $"Animal/{genusName}Plural";
    public string LocalizationTermName => $"Animal/{genusName}Name";

    static string Localised(string term) => Texts.Get(term);

    /// <summary>
    /// The name as the first part of a longer word. German then uses the plural of some species: "Giraffen-Gehege", but "Zebra-Gehege".
    /// </summary>
    public string BeforeHyphen(string name) =>
        Texts.Language == "de" && Localised(LocalizationTermPlural) is [>= 'A' and <= 'Z', .., 'e', 'n'] and var many ? many : name;

    public string SpawnLocationString => spawnDistanceForString < 1
        ? Texts.Format("spawnLoc", Localised("area" + area))
        : Texts.Format("spawnLocDist", Localised("area" + area), spawnDistanceForString);

    /// <summary>A text for the player about what the pen's next level teaches.</summary>
    public string GetLocalisedUpgradeString(int upgradeLevel, Text? statText = null)
    {
        if ((uint)upgradeLevel >= (uint)upgradeModifiers.Count) return "";
        var upgrade = upgradeModifiers[upgradeLevel];
        string text = GetTextDescribe(upgrade.key, upgrade.value, Localised(LocalizationTermSingular), Localised(LocalizationTermPlural),
            Localised(LocalizationTermName), Localised("area" + area), statText);
        // Many of these texts begin with the animal's name, which is written in small letters elsewhere.
        return text == "" ? "" : char.ToUpper(text[0]) + text[1..];
    }

    /// <summary>The text about an upgrade. Some species have a text of their own for it.</summary>
    public string GetTextDescribe(UpgradeKeys key, float value, string singular, string plural, string name, string area, Text? statText = null)
    {
        string who = genusName.Name;
        string term = "upgrade" + key;
        string Tell(string suffix, object number) => Texts.Format(term + suffix, number, singular, plural);
        // The text of the class that the species belongs to, or of the nearest one above it that has a text.
        string TellOfItsKind()
        {
            for (var kind = AnimalTemplates.KindOf(genusName); kind is not null; kind = kind.BaseType)
                if (Tell(kind.Name, value) is { Length: > 0 } text) return text;
            return "";
        }
        return key switch
        {
            UpgradeKeys.spawnChance or landingBoostLengthModifier => Tell("", value + 1),
            rideLength when who is "lion" or "alligator" or "tiger" or "dropbear" or "bear" or "polarbear" or "trex" or "shark" => Tell("lion", value),
            smashStrength when who is "hippo" or "owl" or "spider" => Tell(who, value),
            buckLengthMultiplier when who is "kangaroo" => Tell(who, value),
            special or specialCoins or vaultFallMultiplier or reduceAIAttackRadius or specialExtra =>
                Tell(who, value) is { Length: > 0 } own ? own : TellOfItsKind(),
            lassooExtraSizeModifier or webSlowdownScaleModifier => Tell("", Percent(value)),
            ticketValueMultiplier => Tell("", (int)Percent(value - 1)),
            stopperEnergyDeclineRateMultiplier => Tell(who == "walrus" ? who : "", Percent(value - 1)),
            waterSpeedMultiplier or kelpSpeedMultiplier => Tell("", Percent(value - 1)),
            additionalRareSkins when value is 2 or 3 => Texts.Format(term + "Double", value, singular, plural, name),
            slowerEnergyDrain => Texts.Format(term, Percent(value), area),
            oxygenRateMultiplier => Texts.Format(term, (int)MathF.Round((1 - value) * 100), area),
            cannisterCooldownMultiplier => Texts.Format(term, (int)MathF.Round(value * 100), area),
            _ => Texts.Format(term, value, singular, plural, name),
        };
    }

    /// <summary>Unrounded, a share of 0.15 would read "15.000001%".</summary>
    static float Percent(float share) => MathF.Round(share * 100, digits: 2);
}
