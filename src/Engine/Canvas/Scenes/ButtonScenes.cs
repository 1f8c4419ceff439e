/*
 * Shows the buttons of the kit in three scenes: one of each hue, the states a button can be in,
 * and the round and side buttons. Each scene builds its parts with Kit and hands them to Sheet,
 * which lays the ground and stacks them in a centred column. States keeps hold of two of its
 * buttons, because its slider and steps change them after they are shown.
 */
namespace Engine;

sealed class ButtonScenes : KitScenes
{
    static readonly (string Name, Hue Hue)[] hues =
    [
        ("Go", Hue.Green), ("Take", Hue.Gold), ("Free", Hue.Violet), ("Open", Hue.Blue),
        ("Leave", Hue.Red), ("Extra", Hue.Teal), ("Pick", Hue.Orange), ("Not now", Hue.Pale),
    ];

    [Scene]
    void Colours()
    {
        var grid = Kit.Grid("Colours", 2, 110).Sized(0, 530);
        // The name is both the object's name and its label. Violet alone brings the "video" icon,
        // so here just "Free" has one.
        foreach (var (name, hue) in hues) grid.Add(Kit.Button(name, hue, name, hue == Hue.Violet ? "video" : null));
        Sheet(grid);
    }

    [Scene]
    void States()
    {
        var main = Kit.Button("Main", Hue.Green, "Ride on", "video", "Free with a short film", Theme.Big).Main().Sized(470, 128);
        var pressed = Kit.Button("Pressed", Hue.Blue, "Pressed").Sized(300, 100);
        var off = Kit.Button("Off", Hue.Gold, "500", "coin").Sized(300, 100).Set<Button>(b => b.Interactable = false);
        var glint = Kit.Button("Glint", Hue.Gold, "Glint").Sized(300, 100);
        Sheet(main, pressed, off, glint);
        // The press is sent by hand once the button is on the sheet, so the scene opens with it
        // held. It gets no release until the step "release" sends one.
        pressed.Get<Button>()!.OnPointerDown(new());
        Slider("glint", 0, 1, 0.45f, at => glint.Find("Face")!.Get<Panel>()!.Glint = at);
        Step("press", () => pressed.Get<Button>()!.OnPointerDown(new()));
        Step("release", () => pressed.Get<Button>()!.OnPointerUp(new()));
    }

    [Scene]
    void Round() => Sheet(
        Row(100, Kit.RoundButton("Home", Hue.Pale, "home"), Kit.RoundButton("Settings", Hue.Blue, "gear"),
            Kit.RoundButton("Close", Hue.Red, "close"), Kit.RoundButton("Play", Hue.Green, "play"), Kit.RoundButton("Pause", Hue.Gold, "pause")),
        Row(130, Kit.SideButton("Missions", "missions", "Missions").With(Kit.Badge("3").At(Anchor.TopRight, 0, 4)),
            Kit.SideButton("Race", "rank", "Race", "1d 4h"), Kit.SideButton("Mail", "mail", "Mail").With(Kit.Badge("12").At(Anchor.TopRight, 0, 4))));
}
