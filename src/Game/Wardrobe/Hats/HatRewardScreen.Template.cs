using static Engine.Anchor;

namespace Trovano;

public sealed partial class HatRewardScreen
{
    const float EyeDownDegrees = 7;

    internal static readonly Vector3 Stage = new(0, -400, 0), FacesTheEye = new(0, 180, 0);

    static readonly Vector3 EyeFromRider = new(0, 2.05f, -8.6f);

    /// <summary>
    /// The root of the wardrobe and of the stage for new hats. It has its own canvas, which is drawn over the rider, while the rest of the HUD is
    /// drawn behind him.
    /// </summary>
    public static GameObject Build(Camera eye, GameObject scenery) => Kit.Box("HATS").And<Canvas>(c => (c.Camera, c.SortingOrder) = (eye, 5)).With(
        Kit.Box("HatRoot").Fill().Hidden().With(CharacterEquipmentSettingUI.Build(), BuildReward(scenery)));

    static GameObject BuildReward(GameObject scenery)
    {
        var bar = Kit.Panel("Rank", Look.Ribbon, Hue.Gold).Fill().With(Kit.Text("Text", "", Theme.Title.On(Hue.Gold)).Fill(30, 0, 30, 8));
        var name = Kit.Text("Hat", "", Theme.Title.At(64)).BestFit().At(Bottom, 0, 196, 660, 90).Hidden();
        var flash = Kit.Panel("Flash", Look.Plain).Everywhere().Set<Panel>(static p => p.TakesTouches = false).Hidden();
        var backing = Kit.Panel("Backing", Look.UpperShade).Fill(-1000, 0, -1000, 900);
        var heading = Kit.Text("Heading", "", Theme.Hero.At(72)).BestFit().Term("hatWon").At(Top, 0, -60, 500, 96);
        var root = Kit.Box("Reward").Fill().Hidden();
        var screen = root.Add<HatRewardScreen>();
        // Handles the back key, which would otherwise close the stage while the rider stands on it.
        root.Add<UIBack>(b => b.hideUIEvent.Add(screen, static s => s.Continue()));
        var options = Kit.Box("Options").Fill().Hidden().With(
            Kit.Button("button_Equip", Hue.Green, "", style: Theme.Big.At(48)).Term("hatEquip").Main().At(Bottom, EquipAside, ButtonsAt, 380, 116)
                .OnClick(screen, static s => s.Equip()),
            Kit.Button("button_Continue", Hue.Pale, "").Term("hatContinue").At(Bottom, -212, ButtonsAt, 250, 116).OnClick(screen, static s => s.Continue()),
            Kit.RoundButton("button_Share", Hue.Blue, "share", 84).At(TopRight, -20, -190).Outermost().OnClick(screen, static s => s.Share()));
        (screen.rankText, screen.newHatText, screen.options) = (bar.GetInChildren<Text>(hidden: true), name.Get<Text>(), options);
        (screen.flashPlane, screen.backing) = (flash.Get<Panel>(), backing.Get<Panel>());
        var rail = Kit.Box("RankBar").At(Top, 0, -60, 560, 96).With(bar);
        (screen.rankBar, screen.heading) = (bar.Rect, heading);
        (screen.uiAnimations, screen.confetti) = (scenery.Get<Animator>(), scenery.Find("Confetti")!.Get<Particles>());
        return root.With(backing, heading, rail, name, Hurry.Build("Wall").Is(out screen.hurry), options, flash);
    }

    /// <summary>Builds a camera that sees only the rider on the stage, and a child of it that draws the buttons over him.</summary>
    public static (Camera Stage, Camera Buttons, GameObject Scenery) BuildCameras()
    {
        var eye = new GameObject("HatCamera") { On = false, LocalPosition = Stage + EyeFromRider, LocalEuler = new(EyeDownDegrees, 0, 0) };
        eye.Add<StageEye>();
        var scenery = eye.Add(HatScenery.Build());
        (scenery.Position, scenery.Rotation) = (Stage, Quaternion.Identity);
        var stage = eye.Add<Camera>(static c =>
            (c.Sees, c.Clear, c.Background, c.Depth, c.FieldOfViewDegrees) =
                (~Layers.UI, ClearMode.Colour, Colour.Hex("46238f"), 20, StageEye.FieldOfViewDegrees));
        var buttons = eye.Add(new GameObject("Buttons") { LocalPosition = new(0, 3000, 0) }).Add<Camera>(static c =>
            (c.Sees, c.Clear, c.Depth, c.Orthographic, c.Near, c.Far) = (Layers.UI, ClearMode.Depth, 21, true, 1, 200));
        return (stage, buttons, scenery);
    }
}
