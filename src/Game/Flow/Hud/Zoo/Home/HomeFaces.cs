using static Engine.Anchor;

namespace Trovano;

/// <summary>How the buttons look in their places: one picture, one line, and a mark on the corner of the picture.</summary>
static class HomeFaces
{
    public const float Width = 108, Height = 112, Cell = 138, TimedCell = 138, ShortCell = 116, BarWidth = 100;

    /// <summary>For the columns at the sides.</summary>
    public static GameObject Side(HomeButton button)
    {
        var face = Touch(button).Sized(Width, Height).And<PressedSmaller>();
        return Finish(button, face, aside: 40,
            Kit.Icon("Icon", button.Icon, 88).At(Top, 0, 2),
            Kit.Text("Label", "", Theme.Number.At(24)).Term(button.Term).At(Bottom, 0, 2, 124, 30),
            Marks.Clock().At(Bottom, 0, 2));
    }

    /// <summary>For the bar along the lower edge.</summary>
    public static GameObject Place(HomeButton button) => Finish(button, Touch(button).Sized(BarWidth, 0).And<PressedSmaller>(), aside: 34,
        Kit.Icon("Icon", button.Icon, 76).At(Top, 0, -2),
        Kit.Text("Label", "", Theme.Head.At(22)).Term(button.Term).Wide(Bottom, 10, 28, 2, 2),
        Marks.Clock(width: 88).At(Bottom, 0, 8));

    /// <summary>For the panel behind "More", which has room for a name and a time.</summary>
    public static GameObject InHub(HomeButton button)
    {
        var face = Touch(button).And<PressedSmaller>();
        var time = Kit.Text("Text", "", Theme.Small.At(19)).Fill();
        Finish(button, face, aside: 36,
            Kit.Icon("Icon", button.Icon, 78).At(Top, 0, -2),
            Kit.Text("Label", "", Theme.Head.At(21)).Term(button.Term).At(Top, 0, -80, 130, 28),
            Kit.Box("Clock").At(Top, 0, -105, 130, 24).With(time));
        face.Get<HomeUI>()!.IsInHub = true;
        if (button.Progress is null) return face;
        var bar = Kit.Bar("Progress", 0, Hue.Green).At(Top, 0, -108, 100, 18);
        face.Get<HomeUI>()!.progress = bar.Get<Bar>();
        return face.With(bar);
    }

    public static GameObject Bubble(HomeButton button) => Finish(button, Kit.Panel(button.Name, Look.Bubble).Sized(84, 80).And<PressedSmaller>(), aside: 30,
        Kit.Icon("Icon", button.Icon, 66).At(Centre, 0, 1)).And<OverWorld>(o => o.Place = button.Over!);

    public static GameObject Tile(HomeButton button) => Finish(button,
        Kit.Panel(button.Name, Look.Card).And<PressedSmaller>(), aside: 90,
        Kit.Picture("Picture", button.Icon, 108, Hue.Violet).Fill(8, 8, 8, 58),
        Kit.Text("Label", "", Theme.Head.At(28)).Term(button.Term).Wide(Bottom, 12, 40, 8, 8));

    static GameObject Touch(HomeButton button) => Kit.TouchArea(button.Name);

    static GameObject Finish(HomeButton button, GameObject face, float aside, params ReadOnlySpan<GameObject> parts)
    {
        var (count, dot) = (Marks.Count().At(Centre), Marks.New().At(Centre, -4, 4));
        var ui = face.With(parts).With(Kit.Box("Mark").At(Top, aside, -12, 0, 0).With(count.Hidden(), dot.Hidden())).Add<HomeUI>();
        (ui.Button, ui.count, ui.dot, ui.label, ui.clock) = (button, count, dot, face.Find("Label"), face.Find("Clock"));
        return face.OnClick(ui, static b => b.OnButtonClick());
    }
}
