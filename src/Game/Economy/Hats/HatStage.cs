using static Engine.Anchor;

namespace Trovano;

public sealed partial class HatRewardScreen
{
    static readonly Vector3 Stage = new(0, -400, 0);

    /// <summary>
    /// The root of everything about hats, with the stage for new ones below it. It has a canvas of its own, drawn over the
    /// rider on the stage, while the rest of the HUD lies under him.
    /// </summary>
    public static GameObject Build(Camera eye) => Kit.Box("HATS").And<Canvas>(c => (c.Camera, c.SortingOrder) = (eye, 5)).With(
        Kit.Box("HatRoot").Fill().Hidden().With(BuildReward()));

    static GameObject BuildReward()
    {
        var bar = Kit.Panel("Rank", Look.Ribbon, Hue.Gold).Fill().With(Kit.Text("Text", "", Theme.Title.On(Hue.Gold)).Fill(30, 0, 30, 8));
        var name = Kit.Text("Hat", "", Theme.Hero.At(64)).At(Bottom, 0, 214, 700, 90).Hidden();
        var flash = Kit.Panel("Flash", Look.Plain).Fill(-1000, -1000, -1000, -1000).Set<Panel>(static p => p.TakesTouches = false).Hidden();
        var backing = Kit.Panel("Backing", Look.UpperShade).Wide(Top, 0, 300);
        var root = Kit.Box("Reward").Fill().Hidden();
        var screen = root.Add<HatRewardScreen>();
        var options = Kit.Box("Options").Fill().Hidden().With(
            Kit.Button("button_Equip", Hue.Green, "", style: Theme.Big.At(48)).Term("hatEquip").Main().At(Bottom, 90, 60, 380, 124).OnClick(screen, static s => s.Equip()),
            Kit.Button("button_Continue", Hue.Pale, "").Term("hatContinue").At(BottomLeft, 40, 66, 190, 110).OnClick(screen, static s => s.Continue()),
            Kit.RoundButton("button_Share", Hue.Blue, "share", 84).At(TopRight, -20, -190).OnClick(screen, static s => s.Share()));
        (screen.rankText, screen.newHatText, screen.options) = (bar.GetInChildren<Text>(hidden: true), name.Get<Text>(), options);
        (screen.flashPlane, screen.backing) = (flash.Get<Panel>(), backing.Get<Panel>());
        var rail = Kit.Box("RankBar").At(Top, 0, -60, 660, 96).With(bar);
        screen.rankBar = bar.Rect;
        return root.With(Kit.TouchArea("Wall").Fill(-1000, -1000, -1000, -1000), backing, rail, name, options, flash);
    }

    /// <summary>Sees the rider on the stage and nothing of the run. Its child draws the buttons over him.</summary>
    public static (Camera Stage, Camera Buttons) BuildCameras()
    {
        var eye = new GameObject("HatCamera") { On = false, LocalPosition = Stage + new Vector3(0, 1.9f, -8.4f) };
        var stage = eye.Add<Camera>(static c =>
            (c.Sees, c.Clear, c.Background, c.Depth, c.FieldOfViewDegrees) = (~Layers.UI, ClearMode.Colour, Colour.Hex("7ad0f0"), 20, 40));
        var buttons = eye.Add(new GameObject("Buttons") { LocalPosition = new(0, 3000, 0) }).Add<Camera>(static c =>
            (c.Sees, c.Clear, c.Depth, c.Orthographic, c.Near, c.Far) = (Layers.UI, ClearMode.Depth, 21, true, 1, 200));
        return (stage, buttons);
    }
}
