using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with the cat and the dog on their podium, and below it the prices of each and of both together.</summary>
public sealed class EpicCatAndDogDetailsUI : WindowScreen
{
    const float DrawerHeight = 540, FilmSize = 700, NoteHeight = 88;

    EpicSelectItemUI[] epicSelectItemUIs = [];

    [Template("Ostrix/Prefabs/UI/EpicAnimal/EpicCatAndDogDetailsUI")]
    static GameObject Build() => Stage<EpicCatAndDogDetailsUI>(Hue.Teal, [Purse.Coins], 860, static _ =>
    [
        Kit.Text("Title", "", Theme.Hero.At(70)).Term("homeCatAndDog").BestFit().At(Bottom, 0, 1090, 620, 84),
        Kit.Text("Text", "", Theme.Head.At(27).In(Colour.White), wraps: true).Term("catAndDogText").BestFit().At(Bottom, 0, 1012, 600, 72),
        Film.Of("Pair", FilmSize, EpicCatAndDogPanel.BothOfThem, EpicCatAndDogPanel.OnOnePodium).At(Bottom, 0, DrawerHeight - 30),
    ], static _ => Pages.Drawer(DrawerHeight,
        Kit.Row("Items", 14, Centre).Wide(Top, -26, EpicSelectItemUI.Height, 18, 18).With(
            EpicSelectItemUI.One(EconomyManager.Cat, "iap_cat_noads"),
            EpicSelectItemUI.One(EconomyManager.Dog, "iap_dog_noads"),
            EpicSelectItemUI.Both("iap_dogcat_noads")),
        PlayMoneyNote.Build().Wide(Bottom, 22, NoteHeight, 22, 22)));

    /// <summary>Closes after a purchase, so that the player sees the animal arrive.</summary>
    public override void OnCreate()
    {
        epicSelectItemUIs = [.. Object.All<EpicSelectItemUI>(hidden: true)];
        this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close);
    }

    public override void OnEnable()
    {
        foreach (var item in epicSelectItemUIs) item.Refresh();
    }
}
