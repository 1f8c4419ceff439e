/*
 * Follows two values through two purchases: whether the home button shows, and whether a film may
 * interrupt at the end of a game. The first purchase stops the films, and only the second takes
 * the button away.
 */
using Game.Tests.Shop;

namespace Game.Tests.China;

public class CatAndDogInChinaTests : ChinaGame
{
    static (bool HasButton, bool MayInterrupt) Now =>
        (EpicAnimalManager.Instance.IsShowHomeUI(), AdManager.Instance.interstitialData.InterstitialIsAvailable(InterstitialTrigger.EndGame));

    /// <summary>In China nothing else keeps films away, not even an earlier purchase.</summary>
    [Fact]
    public void They_have_a_button_until_both_have_come()
    {
        Enter();
        AdManager.Instance.SetIniterstitialPayment();
        Assert.Equal((false, true), Now);
        // Opening the sale brings the button and leaves the films as they were.
        CatAndDogTests.OpenTheSale();
        Assert.Equal((true, true), Now);
        Buy("iap_dog_noads");
        Assert.Equal((true, false), Now);
        Buy("iap_cat_noads_sale");
        Assert.Equal((false, false), Now);
    }
}
