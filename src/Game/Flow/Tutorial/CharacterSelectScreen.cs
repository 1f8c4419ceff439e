using static Engine.Anchor;

namespace Trovano;

/// <summary>Who do you want to be? The dice know, the arrows choose, and the green button is happy with both.</summary>
static class CharacterSelectScreen
{
    [Template("HUD/CharacterSelect")]
    static GameObject Build() => Kit.Box("CharacterSelect").Fill().And<HudScreen>(static s => s.ShownIn = ["UI_characterSelect2"]).With(
        Kit.Text("Title", "", Theme.Hero.At(64)).Term("lessonWhoAreYou").At(Top, 0, -60, 690, 84),
        Kit.Panel("Looks", Look.Sheet).At(Bottom, 0, 196, 640, 300).With(
            Choice("Clothes", "wardrobe", 1, static () => PlayerCustomizer.Instance.SwitchClothes(false), static () => PlayerCustomizer.Instance.SwitchClothes(true)),
            Choice("Skin", "brush", 0, static () => PlayerCustomizer.Instance.SwitchSkin(false), static () => PlayerCustomizer.Instance.SwitchSkin(true)),
            Person("Female", Hue.Violet, male: false).At(TopRight, -40, -26).OnClick(static () => PlayerCustomizer.Instance.SwitchGender(false)),
            Person("Male", Hue.Teal, male: true).At(BottomRight, -40, 26).OnClick(static () => PlayerCustomizer.Instance.SwitchGender(true))),
        Kit.Button("Random", Hue.Gold, "", icon: "retry").At(BottomLeft, 40, 46, 200, 116).OnClick(static () => PlayerCustomizer.Instance.RandomCharacter()),
        Kit.Button("Done", Hue.Green, "", style: Theme.Big.At(52)).Term("lessonThatsMe").Main().At(BottomRight, -40, 46, 410, 116).OnClick(Done));

    static GameObject Choice(string name, string icon, int row, Action left, Action right) => Kit.Box(name).At(BottomLeft, 26, 32 + row * 124, 420, 110).With(
        Kit.RoundButton("Left", Hue.Blue, "left", 92).At(Left).OnClick(left),
        Kit.Icon("Icon", icon, 104).At(Centre),
        Kit.RoundButton("Right", Hue.Blue, "right", 92).At(Right).OnClick(right));

    static GameObject Person(string name, Hue hue, bool male) => WithFace(Kit.RoundButton(name, hue, "people", 116), male);

    static GameObject WithFace(GameObject button, bool male)
    {
        button.GetInChildren<Image>(hidden: true)!.Sprite = Portraits.Of(male ? "male rider" : "female rider", () =>
        {
            var rider = PeopleLook.Build("rider");
            foreach (string layer in (string[])["skirt", "cape"]) rider.Find(layer)!.On = false;
            foreach (string layer in (string[])["ponytail", "femaleShape"]) rider.Find(layer)!.On = !male;
            return rider;
        });
        return button;
    }

    static void Done()
    {
        GuideReport.Post(GuideAnalyticConstants.DONE_BUTTON_CLICK);
        TutorialController.Instance.UICallback_CharacterSelectFinished();
        PlayerCustomizer.Instance.SaveAndCloseCustomisation();
    }
}
