using static Engine.Anchor;

namespace Trovano;

/// <summary>In a wide window the drawer of a stage is a sheet beside who stands in the light, and not a low strip below him: so both are as large as in a tall one.</summary>
sealed class DrawerBeside : Component
{
    const float Width = 720, Largest = 1.5f, Air = 50, Farthest = 600, FilmLarger = 1.3f, RoomForLight = 760;

    /// <summary>Of the drawer, in a tall window.</summary>
    public float Height;

    Vector2 moved;
    float covered;

    GameObject Stage => Object.Parent!;
    GameObject? Footer => Stage.Find("Footer") ?? Stage.Find("Options/Footer");

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        if (Canvas.Of(Object) is not { } canvas || Stage.Name is not ("Stage" or "Content")) return;
        float half = canvas.Object.Rect.Width / 2 + canvas.Beside, high = canvas.Object.Rect.Height;
        float size = MathF.Min(MathF.Min((high - 2 * Air) / Height, Largest), (2 * half - RoomForLight - 2 * Air) / Width);
        float aside = MathF.Min(half - Width * size / 2 - Air, Farthest);
        var by = canvas.IsWide ? new Vector2(-aside, -Height / 2) : Vector2.Zero;
        if (by == moved) return;
        // What hung at the canvas's right edge must not come to lie behind the sheet.
        float behind = canvas.IsWide ? MathF.Max(0, canvas.Object.Rect.Width / 2 - aside - (aside - Width * size / 2)) : 0;
        Move(by - moved, covered - behind);
        (moved, covered) = (by, behind);
        if (canvas.IsWide) StandBeside(aside, (high - Height * size) / 2, size);
        else LieBelow();
    }

    /// <summary>All but what hangs at the window's edges, and what has the whole window.</summary>
    void Move(Vector2 by, float fromTheRight)
    {
        foreach (var part in Stage.Children)
        {
            if (part == Object || part.Name is "Footer" or "Options" or "Confetti" || part.Rect.AtWindowSides) continue;
            part.Rect.AnchoredPosition += part.Rect.AnchorMin.Y > 0 ? by with { Y = 0 } : by;
            if (part.Rect.AnchorMin.X == 1) part.Rect.AnchoredPosition += new Vector2(fromTheRight, 0);
            if (part.Get<Film>() is not null) part.LocalScale = new(by.X < 0 ? FilmLarger : 1);
        }
        Object.GetInParents<WindowScreen>()?.Object.Find("Rays")?.Rect.AnchoredPosition += by;
    }

    void StandBeside(float aside, float above, float size)
    {
        Object.At(Bottom, aside, above, Width, Height).Set<Panel>(static p => p.Look = Look.Cloth);
        Object.LocalScale = new(size);
        if (Footer is not { } footer) return;
        footer.At(Bottom, aside, above, Width, Pages.FooterHeight).Set<Panel>(static p => p.Enabled = false);
        footer.LocalScale = new(size);
    }

    void LieBelow()
    {
        Object.Wide(Bottom, 0, Height).Set<Panel>(static p => p.Look = Look.LowerBar);
        Object.LocalScale = Vector3.One;
        if (Footer is not { } footer) return;
        footer.Wide(Bottom, 0, Pages.FooterHeight).Set<Panel>(static p => p.Enabled = true);
        footer.LocalScale = Vector3.One;
    }
}
