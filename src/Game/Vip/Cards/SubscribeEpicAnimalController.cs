namespace Trovano;

/// <summary>Epic animals that a membership lends for as long as it runs.</summary>
public sealed class SubscribeEpicAnimalController
{
    const string FirstSteed = "buffalo0";

    readonly Dictionary<string, string> animalUpgradeDict = [];

    /// <summary>True if the pen is rebuilt because of a purchase. The camera then stays where it is.</summary>
    public bool IsPurchase;

    static SubscribeManager Cards => SubscribeManager.Instance;
    static AnimalMeta? epicAnimalMeta => AnimalManager.Instance.GetAnimalMeta(GenusName.epic);

    public void AddUpgradeAnimalData(string key, string value)
    {
        if (key != "" && value != "") animalUpgradeDict[key] = value;
    }

    public bool HasUpgradeAnimal(string id) => animalUpgradeDict.ContainsKey(id);
    public AnimalVariantMetaBase? GetUpgradeAnimal(AnimalVariantMetaBase variant) =>
        animalUpgradeDict.TryGetValue(variant.id, out string? better) ? epicAnimalMeta?.GetVariant(better) : null;

    public bool HasSubscribeByAnimlaId(string id) => Cards.IsActiveSubscribeAnimal(id);

    /// <summary>True if the player owns the animal, and not only through a membership.</summary>
    public bool HasForGood(string id) =>
        EconomyManager.Instance.IsUnlockEpicAnimalById(id) || epicAnimalMeta?.GetVariant(id) is { } animal && ZooManager.Instance.IsAnimalTamed(animal);

    public bool IsSubscribeAnimal(string id)
    {
        foreach (var card in Cards.GetSubscribeList())
            if (id != "" && card.BaseAnimalId == id) return true;
        return false;
    }

    public bool HasAnimalInSubscribe() => Cards.GetSubscribeList().Any(static card => card.BaseAnimalId != "" && !Cards.curentActiveList.Contains(card));

    /// <summary>
    /// The better form of an animal, for a player who owns it and also has a membership that lends it. For all others this is the animal itself.
    /// </summary>
    public AnimalVariantMetaBase GetAnimalVariantMeta(AnimalVariantMetaBase variant) =>
        HasSubscribeByAnimlaId(variant.id) && HasForGood(variant.id) && GetUpgradeAnimal(variant) is { } better ? better : variant;

    /// <summary>Gives the animal a name, unless it has one from an earlier membership.</summary>
    public void GiveName(SubscribeModel card)
    {
        if (card.BaseAnimalId != "" && AnimalCaptureController.Existing is { } greeter && !ZooManager.Instance.HasAnimalName(card.BaseAnimalId))
            ZooManager.Instance.AddNameToDatabase(card.BaseAnimalId, greeter.nameGen.GenerateName(World.Dice.Chance(0.5f) ? "m" : "f"));
    }

    /// <summary>Brings the animal into its pen. If the player is not in his zoo, it arrives when he is.</summary>
    /// <param name="livesHere">True if it was there before, so that no arrival is shown.</param>
    public Steps RefreshSubscribeAnimal(SubscribeModel card, bool livesHere)
    {
        if (epicAnimalMeta?.GetVariant(card.BaseAnimalId) is not { } variant) yield break;
        GiveName(card);
        if (GM.Instance.gameState != GameState.Zoo) yield break;
        Steps Arrive(ZooAirshipBase ship) => MoveIn(ship, variant, livesHere);
        yield return Waits.All(livesHere ? ZooAirshipManager.Instance.Welcome(ZooAirshipType.REGULAR, Arrive) : Arrival.LeadTo(variant, Arrive));
        if (variant.onlySpawnsIfPurchased)
            SpecialEventManager.Instance.persistentContent?.UnlockReward("SpecialEventExchangeData_" + variant.id, isNowSave: true);
    }

    static Steps MoveIn(ZooAirshipBase ship, AnimalVariantMeta variant, bool livesHere)
    {
        if (epicAnimalMeta is null || ship.GetEnclosureForAnimalMeta(epicAnimalMeta) is not { } pen) yield break;
        if (livesHere && pen.HasAnimal(variant.id))
        {
            ship.SelectEnclosure(pen);
            if (pen.GetAdultAnimalFromList(variant) is { } adult) ship.SelectAdultAnimal(adult);
        }
        else yield return Waits.All(Arrival.Of(ship, pen, variant));
    }

    /// <summary>The message that a membership has ended.</summary>
    public string Farewell(SubscribeModel card) => card.BaseAnimalId != "" && !ZooManager.Instance.IsAniamlAvailable(card.BaseAnimalId)
        ? Texts.Format("clubWentHome", ZooManager.Instance.GetAnimalName(card.BaseAnimalId))
        : Texts.Format("clubIsOver", Texts.Get(card.TitleKey));

    /// <summary>Replaces the animal on which a run begins if there is none, or if the player may not ride it.</summary>
    public void CheckSteedAnimal(ref AnimalVariantMeta? startingVariantMeta)
    {
        if (startingVariantMeta is { } steed && MayRide(steed)) return;
        Log.Error(startingVariantMeta is null ? "No starting variant meta" : "Problem with starting animal");
        startingVariantMeta = AnimalManager.Instance.GetAnimalVariant(FirstSteed);
        if (startingVariantMeta is not null) ZooManager.Instance.SetStartingAnimal(startingVariantMeta, false);
    }

    bool MayRide(AnimalVariantMeta steed) => steed.genusName != GenusName.epic || HasForGood(steed.id)
        || Cards.curentActiveList.Any(card => card.BaseAnimalId == steed.id || card.UpgradeAnimalId == steed.id)
        || TryManager.Instance.IsRewardTarget(steed.id);
}
