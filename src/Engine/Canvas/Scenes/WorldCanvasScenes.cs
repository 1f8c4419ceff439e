using static Engine.Anchor;

namespace Engine;

/// <summary>Scenes in which the interface and models of the world appear together.</summary>
sealed class WorldCanvasScenes : KitScenes
{
    static readonly Skin skin = Skin.Of("gem", "#ff7ab8", "#ffd0e6");

    static GameObject Gem(float size)
    {
        var builder = new MeshBuilder();
        builder.Gem(Vector3.Zero, new(1, 1.2f, 1), slot: 0, topSlot: 1);
        var gem = new GameObject("gem") { Layer = Layers.UI, LocalScale = new(size) };
        gem.Add<MeshRenderer>(r => (r.Mesh, r.Skin) = (builder.Build("gem"), skin));
        return gem;
    }

    /// <summary>A model in front of a screen: panels nearer to the camera than the model cover it, and it covers the others.</summary>
    [Scene]
    void ModelInAScreen()
    {
        Camera.Sees = ~Layers.UI;
        var eye = new GameObject("screen camera");
        var camera = eye.Add<Camera>(c => (c.Sees, c.Clear, c.Depth, c.Orthographic, c.Near, c.Far) = (Layers.UI, ClearMode.Depth, 10, true, 1, 200));
        Show(eye, new(0, 500, 0));
        var gem = Gem(150);
        var panel = Kit.Panel("Panel").At(Centre, 0, 0, 600, 700).With(Kit.Ribbon("A model", Hue.Violet), gem);
        Show(Kit.Box("screen").And<Canvas>(c => c.Camera = camera).With(
            Kit.Panel("Veil", Look.Veil).Fill(),
            panel,
            Kit.Button("Take", Hue.Green, "Take").At(Centre, 0, -240, 300, 100)));
        Slider("nearer", -400, 400, 200, units => gem.LocalPosition = new(0, 40, -units));
        Slider("turn", 0, 360, 30, degrees => gem.LocalEuler = new(20, degrees, 0));
    }

    /// <summary>A canvas in the world. It is read by looking along its z axis, and things in front of it hide it.</summary>
    [Scene]
    void Signpost()
    {
        var gem = Gem(1);
        gem.Layer = Layers.Default;
        Show(gem, new(0.9f, 1.2f, -0.6f));
        var sign = Kit.Box("sign").Sized(400, 220).And<Canvas>(c => c.Space = CanvasSpace.World).With(
            Kit.Panel("Panel").Fill().With(
                Kit.Text("Text", "Elephants", Theme.Head.At(52)).Fill(30, 20, 30, 90),
                Kit.Button("Visit", Hue.Green, "Visit").At(Bottom, 0, 34, 220, 76)));
        sign.Layer = Layers.Default;
        sign.LocalScale = new(0.01f);
        Show(sign, new(0, 1.8f, 0));
        Slider("turn", -80, 80, 25, degrees => sign.Euler = new(0, 180 + degrees, 0));
    }

    /// <summary>A model's portrait beside an ordinary icon.</summary>
    [Scene]
    void Portrait()
    {
        var icon = Kit.Icon("Gem", "gem", 300).Set<Image>(i => i.Sprite = Portraits.Of("gem", () => Gem(1), new(HeadOnly: false)));
        Sheet(icon, Kit.Icon("Diamond", "diamond", 300));
    }
}
