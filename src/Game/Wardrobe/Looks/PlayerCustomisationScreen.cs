/*
 * Changes the rider's body, skin and clothes and can hide his hat meanwhile. Each choice runs
 * through Change, which applies it, saves, and lets ShowOutfit set the hat, swatches and ticks
 * again. outfitIdx holds the hat that was worn when the tab opened, and showOutfit tells whether
 * it is seen here. Hide puts outfitIdx on again, so the two only matter between Show and Hide.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab with the rider's body, skin and clothes. Every change is saved at once.</summary>
public sealed class PlayerCustomisationScreen : CharacterEquipmentUIBase
{
    const float ChoicesAt = 164, ChoicesHigh = 212;

    static readonly Vector3 eyeFromRider = new(0, 1.35f, -8.2f);

    public GameObject costumeHideButton = null!, costumeShowButton = null!;
    public Swatches clothes = null!, skins = null!;
    public GameObject femaleTick = null!, maleTick = null!;

    /// <summary>
    /// Neither Show nor Hide resets this, so a hat hidden on one visit is hidden again on the next.
    /// </summary>
    public bool showOutfit = true;
    public int outfitIdx;

    static PlayerCustomizer Looks => PlayerCustomizer.Instance;

    internal static GameObject Build()
    {
        var sheet = Kit.Box("PlayerCustomisationScreen").Fill().Hidden();
        var tab = sheet.Add<PlayerCustomisationScreen>(static t => (t.uiType, t.iconSprite) = (UIType.Character, "wardrobe"));
        // Each choice can be made in two ways, by a step forward or back and by picking an index
        // directly. Both go through Change, so both are saved.
        var clothes = CharacterSelectScreen.Choice("Clothes", "lessonClothes", RiderLook.ClothesColours,
            forward => tab.Change(() => Looks.SwitchClothes(forward)), i => tab.Change(() => Looks.WearClothes(i))).At(TopLeft);
        var skins = CharacterSelectScreen.Choice("Skin", "lessonSkin", RiderLook.ComplexionColours,
            forward => tab.Change(() => Looks.SwitchSkin(forward)), i => tab.Change(() => Looks.HaveSkin(i))).At(BottomLeft);
        var female = CharacterSelectScreen.Person("Female", male: false, tab.BecomeMale).At(TopRight, -6, 4);
        var male = CharacterSelectScreen.Person("Male", male: true, tab.BecomeMale).At(BottomRight, -6, -4);
        (tab.clothes, tab.skins) = (clothes.GetInChildren<Swatches>(hidden: true)!, skins.GetInChildren<Swatches>(hidden: true)!);
        (tab.femaleTick, tab.maleTick) = (female.Find("Chosen")!, male.Find("Chosen")!);
        return sheet.With(
            Kit.Box("Choices").At(Bottom, 0, ChoicesAt, 640, ChoicesHigh).With(clothes, skins, female, male),
            Outfit("costumeHide", Hue.Blue).Is(out tab.costumeHideButton), Outfit("costumeShow", Hue.Green).Is(out tab.costumeShowButton));

        // Both buttons lie in the same place, which works because ShowOutfit turns on at most one
        // of them.
        GameObject Outfit(string name, Hue hue) =>
            Kit.Button(name, hue, "", "hat", style: Theme.Big.At(34)).Term(name).At(Bottom, 0, 26, 400, 104)
                .OnClick(tab, static t => t.UICallback_ToggleOutfit());
    }

    public override void Show()
    {
        base.Show();
        LookAtTheRider(eyeFromRider);
        RiderLook.LayOutClothes();
        Move("isRewardStanding");
        // Has to be read before ShowOutfit. That may switch to the bare head, and without lassos
        // the switch also overwrites hatIndex.
        outfitIdx = Looks.hatIndex;
        ShowOutfit(showOutfit);
    }

    /// <summary>The rider gets his hat back, even if it was hidden in this tab.</summary>
    public override void Hide()
    {
        base.Hide();
        // With allowRandom the entry for a random hat shows a real hat again, whereas ShowOutfit
        // leaves it unseen.
        Looks.SwitchToHat(outfitIdx, save: false, allowRandom: true);
    }

    public void ShowOutfit(bool show)
    {
        // If outfitIdx is 4 and the bare head 0, a shown hat offers the button to hide it and a
        // hidden one the button to show it. If outfitIdx is the bare head itself, there is nothing
        // to toggle and both buttons are off.
        int bare = HatManager.Instance.BareHead;
        Looks.SwitchToHat(show ? outfitIdx : bare, save: false, allowRandom: false);
        (costumeHideButton.On, costumeShowButton.On) = (show && outfitIdx != bare, !show && outfitIdx != bare);
        (clothes.Chosen, skins.Chosen) = (Looks.clothesIndex, Looks.skinIndex);
        (femaleTick.On, maleTick.On) = (!Looks.isMale, Looks.isMale);
    }

    public void UICallback_ToggleOutfit() => ShowOutfit(showOutfit = !showOutfit);

    void BecomeMale(bool male) => Change(() => Looks.SwitchGender(male));

    /// <summary>Dresses the rider again after each change, with his hat.</summary>
    void Change(Action look)
    {
        look();
        Cloud.Provider.Storage.Save();
        // Must come last: the change has called UpdateModel, which puts on the hat of hatIndex
        // even if it should be hidden here.
        ShowOutfit(showOutfit);
    }
}
