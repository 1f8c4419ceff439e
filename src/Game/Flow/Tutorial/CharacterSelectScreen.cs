/*
 * Builds the page for choosing a rider and keeps its marks up to date. The buttons change
 * PlayerCustomizer directly, and the page stores no choice of its own. In each frame OnUpdate
 * reads the choice back into the swatches and ticks, so a change by arrow, by colour or at random
 * shows in the same way. Done ends this part of the lesson, then saves the looks and closes the
 * page.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page on which a new player chooses how his rider looks: with the arrows, the colours, or at random.</summary>
public sealed class CharacterSelectScreen : Component
{
    public GameObject? FemaleTick, MaleTick;
    public Swatches? Clothes, Skins;

    static PlayerCustomizer Looks => PlayerCustomizer.Instance;

    [Template("HUD/CharacterSelect")]
    static GameObject Build()
    {
        var clothes = Choice("Clothes", "lessonClothes", RiderLook.ClothesColours,
            static forward => Looks.SwitchClothes(forward), static i => Looks.WearClothes(i)).At(TopLeft, 30, -30);
        var skins = Choice("Skin", "lessonSkin", RiderLook.ComplexionColours,
            static forward => Looks.SwitchSkin(forward), static i => Looks.HaveSkin(i)).At(BottomLeft, 30, 38);
        var (female, male) = (Person("Female", male: false, static male => Looks.SwitchGender(male)).At(TopRight, -34, -26),
            Person("Male", male: true, static male => Looks.SwitchGender(male)).At(BottomRight, -34, 34));
        return Kit.Box("CharacterSelect").Fill().ShownIn(HudStates.CharacterSelect2).With(
            Kit.Text("Title", "", Theme.Hero.At(64)).BestFit().Term("lessonWhoAreYou").At(Top, 0, -44, 660, 84),
            Kit.Panel("Looks", Look.PlainCloth).At(Bottom, 0, 176, 672, 284).With(clothes, skins, female, male),
            Kit.Button("Random", Hue.Gold, "").Term("lessonSurprise").At(Bottom, -206, 40, 260, 112).OnClick(static () => Looks.RandomCharacter()),
            Kit.Button("Done", Hue.Green, "", style: Theme.Big).Term("lessonThatsMe").Main().At(Bottom, 142, 40, 380, 112).OnClick(Done))
            .And<CharacterSelectScreen>(s =>
            {
                (s.Clothes, s.Skins) = (clothes.GetInChildren<Swatches>(hidden: true), skins.GetInChildren<Swatches>(hidden: true));
                (s.FemaleTick, s.MaleTick) = (female.Find("Chosen"), male.Find("Chosen"));
            });
    }

    /// <summary>
    /// Makes one row of colours. The left arrow calls turn with false and the right one with true,
    /// while choose takes the index of a colour in the given array.
    /// </summary>
    internal static GameObject Choice(string name, string term, Colour[] colours, Action<bool> turn, Action<int> choose) => Kit.Box(name).Sized(480, 96).With(
        Kit.Panel("Well", Look.Well).Fill(44, 2, 44, 2),
        Kit.Text("Label", "", Theme.Head).Term(term).Wide(Top, -8, 44, 96, 96),
        Kit.Box("Swatches").Wide(Bottom, 12, 32, 100, 100).And<Swatches>(s => (s.Colours, s.Choose) = (colours, choose)),
        Kit.RoundButton("Left", Hue.Blue, "left", 88).At(Left).OnClick(() => turn(false)),
        Kit.RoundButton("Right", Hue.Blue, "right", 88).At(Right).OnClick(() => turn(true)));

    /// <summary>
    /// The same flag decides what a click chooses and which model the portrait shows. Build finds
    /// the tick by its name, "Chosen", so the two must agree.
    /// </summary>
    internal static GameObject Person(string name, bool male, Action<bool> choose)
    {
        var button = Kit.Button(name, Hue.Teal).Sized(104, 104).OnClick(() => choose(male));
        button.Find("Face")!.Add(Kit.Icon("Portrait", "people", 104).At(Centre)
            .Set<Image>(face => face.Sprite = Portraits.Of(name + " rider", () => Model(male), new(Yaw: 10))));
        return button.With(Kit.Tick("Chosen", 46).At(TopRight, 14, 10));
    }

    /// <summary>
    /// Both portraits start from the same rider; the two layers named here are on only for the
    /// woman. A layer missing from the model would throw here.
    /// </summary>
    static GameObject Model(bool male)
    {
        var rider = RiderLook.Build();
        foreach (string layer in (string[])["ponytail", "femaleShape"]) rider.FindDescendant(layer)!.On = !male;
        return rider;
    }

    /// <summary>
    /// Sets the marks as soon as the page is enabled, so that it doesn't open with those of an
    /// earlier choice.
    /// </summary>
    public override void OnEnable() => OnUpdate();

    /// <summary>
    /// Needs the four fields that Build fills in. Exactly one tick is on, because both follow
    /// isMale.
    /// </summary>
    public override void OnUpdate()
    {
        (Clothes!.Chosen, Skins!.Chosen) = (Looks.clothesIndex, Looks.skinIndex);
        (FemaleTick!.On, MaleTick!.On) = (!Looks.isMale, Looks.isMale);
    }

    static void Done()
    {
        Report.Event(GuideAnalyticConstants.DONE_BUTTON_CLICK);
        TutorialController.Instance.UICallback_CharacterSelectFinished();
        Looks.SaveAndCloseCustomisation();
    }
}
