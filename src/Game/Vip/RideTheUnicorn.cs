namespace Trovano;

/// <summary>
/// Once in its life the bot pays for a week with the animal that a membership lends. It chooses this animal for its rides until the week is over.
/// </summary>
sealed class RideTheUnicorn : Errand
{
    static SubscribeManager Cards => SubscribeManager.Instance;
    static SubscribeModel? Card => Cards.GetSubscribeList().FirstOrDefault(static card => card.BaseAnimalId != "");

    /// <summary>An animal that was once here keeps its name, so a name means that the bot has already had this membership.</summary>
    static bool IsWanted => Card is { } card && !ZooManager.Instance.HasAnimalName(card.BaseAnimalId)
        && SubscribeManager.IsSubscribeUIButtonEnabled() && Cards.subscribeFunctionSwitch.IsOpenSubscribeNewUI()
        && PaymentManager.Instance.GetProductData(card.Id)?.price <= OstrixPackage.MoneyLeft;

    static bool HasNoSaddle => Card is { BaseAnimalId: var animal } && Cards.IsActiveSubscribeAnimal(animal) && ZooManager.Instance.StartingID.Value != animal;

    static AnimalMeta? Species => AnimalManager.Instance.GetAnimalMeta(GenusName.epic);
    static bool IsAtItsPen => ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure.Live?.genus == GenusName.epic;

    /// <summary>More urgent than building, because the animal stays only for a week.</summary>
    public override int Urgency => 105;

    public override bool IsDue =>
        GM.Instance.gameState == GameState.Zoo && ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR && (IsWanted || HasNoSaddle);

    public override Wish[] Way => IsWanted
        ? [new("Pay", 95), new(Card!.Id + "/Unselected", 92), new("SubscribeNewView/Buy", 90), new("Collection/Membership", 80), new("RightPanel/More", 40)]
        : IsAtItsPen ? [new("Buttons/Ride", 90), new("tabAnimal", 70)] : Keeper.WayTo(Species);

    public override Vector2? Touch(Glass glass) => IsWanted || IsAtItsPen ? null : glass.FindPen(Species);
}
