namespace Game.Tests.Offers;

/// <summary>A pack opens a world and brings an animal from there, whose species the player has never caught.</summary>
public sealed class WaitingAnimalSaleTests : DaysGame
{
    const string Pack = "iap_sale_greatwall";

    [Fact]
    public void Who_buys_an_animal_that_cannot_move_in_yet_knows_it_before_and_sees_afterwards_where_it_is()
    {
        Come(new(2026, 2, 1, 12, 0, 0, DateTimeKind.Utc));
        AnswerGreetings();
        string wild = AnimalManager.Instance.GetAnimalVariant("chinesehorse0")!.Name, step = Texts.Format("animalLockedPopupCatchAnimal", wild);
        Assert.EndsWith(step, ShopDetails.Of(Pack).Words);
        Assert.True(PaymentManager.Instance.PurchaseSuccess(Pack, OfferPackType.SpecialSale, PaymentManager.SOURCE_EDITOR, ""));
        PlayUntil(static () =>
        {
            Scene.First<RewardUI>()?.ButtonClose();
            return Scene.First<UnlockAnimalTipsControl>() is { Object.Shown: true };
        }, atMost: 30);
        Frames(30);
        var row = Scene.First<UnlockAnimalTipsControl>()!.Object.FindDescendant("chinesehorse3")!;
        Assert.Equal(step, row.Find("Steps")!.Get<Text>()!.Value);
        Assert.False(UIController.Instance.inputBlocker!.Object.Shown);
        // From here the player can ride to the wild ones at once.
        EnergyManager.Instance.EarnEnergy(50, false);
        row.Find("Go")!.Get<Button>()!.Click.Invoke();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 30);
        Assert.Equal(Area.greatwall, WorldManager.Instance.GetSelectedWorld()!.area);
        NothingWentWrong();
    }
}
