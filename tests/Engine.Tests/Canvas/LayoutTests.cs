/*
 * Checks where the canvas layout puts things, by building small trees with Kit, running frames and
 * comparing places and sizes with numbers worked out by hand. Tests of rows, columns and grids
 * pass their group to Show, which puts it on a new canvas and runs one frame, and then read the
 * children back as one line of text through Boxes. Tests of windows resize the screen first and
 * look at the canvas itself or at parts near its edges. Places count from the lower left, with y
 * growing upwards.
 */
namespace Engine.Tests.Canvas;

public class LayoutTests : Fresh
{
    /// <summary>
    /// Gives each direct child as name, left, bottom, width and height in whole numbers.
    /// LocalPosition is where the pivot lies, and adding Rect.X and Rect.Y leads from there to the
    /// lower left corner, so children with different pivots can be compared. The filter on Parent
    /// keeps out deeper descendants, such as the parts inside a bar.
    /// </summary>
    static string Boxes(GameObject parent) => string.Join(" | ", parent.All<UIRect>().Skip(1).Where(r => r.Object.Parent == parent).Select(r =>
        $"{r.Object.Name} {r.Object.LocalPosition.X + r.Rect.X:0} {r.Object.LocalPosition.Y + r.Rect.Y:0} {r.Width:0} {r.Height:0}"));

    /// <summary>
    /// The frame is needed because the layout has to run before places can be read. Each call adds
    /// a further canvas to the scene, so a test may call it several times.
    /// </summary>
    static GameObject Show(GameObject group)
    {
        Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(group));
        Loop.Frame();
        return group;
    }

    [Fact]
    public void A_row_shares_what_is_left_over()
    {
        // Of 400, the fixed box takes 90 and the two gaps 20, which leaves 290 for shares of 1 and
        // 2: 96.7 and 193.3. A box without a height of its own gets all 100, while the fixed one
        // is centred at (100 - 50) / 2 = 25.
        var row = Show(Kit.Row("row", 10).At(Anchor.BottomLeft, 0, 0, 400, 100).With(
            Kit.Box("fixed").Sized(90, 50), Kit.Box("one"), Kit.Box("two").And<LayoutElement>(e => e.Share = 2)));
        row.Rect.Pivot = Vector2.Zero;
        Loop.Frame();
        Assert.Equal("fixed 0 25 90 50 | one 100 0 97 100 | two 207 0 193 100", Boxes(row));

        // A box that is off gives up its gap as well as its share: 400 - 90 - 10 = 300 for the one
        // that remains.
        row.Find("one")!.On = false;
        Loop.Frame();
        Assert.Equal("fixed 0 25 90 50 | two 100 0 300 100", Boxes(row));
    }

    [Fact]
    public void A_column_is_as_high_as_what_it_holds()
    {
        // No height is given, so FitSize has to find it: 40 + 10 + 60 = 110. The ignored box adds
        // neither height nor gap and stays in the middle, at 97.5 and 52.5 before rounding. A
        // width of 0 means the full 200, and a width of 50 is centred at 75.
        var column = Kit.Column("column", 10).At(Anchor.BottomLeft, 0, 0, 200).And<FitSize>().With(
            Kit.Box("a").Sized(0, 40), Kit.Box("b").Sized(50, 60), Kit.Box("ignored").Sized(5, 5).And<LayoutElement>(e => e.Ignored = true));
        Show(column);
        Assert.Equal(new Vector2(200, 110), column.Rect.Size);
        Assert.Equal("a 0 70 200 40 | b 75 0 50 60 | ignored 98 53 5 5", Boxes(column));
    }

    [Fact]
    public void A_row_that_moves_up_among_the_others_is_seen_there_at_once()
    {
        var column = Show(Kit.Column("column", 0).At(Anchor.BottomLeft, 0, 0, 100, 90).With(
            Kit.Box("a").Sized(100, 30), Kit.Box("b").Sized(100, 30), Kit.Box("c").Sized(100, 30)));
        // The first sibling stands at the top, so b goes to 90 - 30 = 60 and a slides down to 30.
        column.Find("b")!.SiblingIndex = 0;
        Loop.Frame();
        Assert.Equal("b 0 60 100 30 | a 0 30 100 30 | c 0 0 100 30", Boxes(column));
    }

    [Fact]
    public void A_grid_fills_rows_of_equal_cells()
    {
        // Cells are (220 - 20) / 2 = 100 wide, and the upper row lies at 120 - 50 = 70. Each call
        // builds a new grid, so the second one is laid out with the language already changed and
        // its columns run from right to left.
        GameObject Grid() => Show(Kit.Grid("grid", 2, 50, gap: 20).At(Anchor.BottomLeft, 0, 0, 220, 120).With(Kit.Box("a"), Kit.Box("b"), Kit.Box("c")));
        Assert.Equal("a 0 70 100 50 | b 120 70 100 50 | c 0 0 100 50", Boxes(Grid()));
        Texts.Language = "ar";
        Assert.Equal("a 120 70 100 50 | b 0 70 100 50 | c 120 0 100 50", Boxes(Grid()));
        // Cells with a fixed width begin at the side where reading begins, even if there is room for more columns.
        Assert.Equal("a 120 0 100 50 | b 0 0 100 50",
            Boxes(Show(Kit.Grid("grid", 3, 50, gap: 20, cellWidth: 100).At(Anchor.BottomLeft, 0, 0, 220, 50).With(Kit.Box("a"), Kit.Box("b")))));
    }

    [Fact]
    public void An_Arabic_row_begins_at_the_right_with_its_texts_and_bars()
    {
        var row = Show(Kit.Box("row").At(Anchor.BottomLeft, 0, 0, 220, 50).And<ReadsInOrder>().With(
            Kit.Box("face").At(Anchor.Left, 10, 0, 40, 40), Kit.Text("words", "", align: Anchor.Left).Fill(60, 0, 100, 0), Kit.Bar("bar", 0.25f, Hue.Blue).At(Anchor.Right, -10, 0, 80, 30)));
        Assert.Equal("face 10 5 40 40 | words 60 0 60 50 | bar 130 10 80 30", Boxes(row));
        Texts.Language = "ar";
        // No frame runs between the change of language and this check, so the mirrored places must
        // be there at once. A left edge x becomes 220 - x - width: for the face 220 - 10 - 40 =
        // 170.
        Assert.Equal("face 170 5 40 40 | words 100 0 60 50 | bar 10 10 80 30", Boxes(row));
        // A quarter full bar fills from the right, from 0.75 to 1, instead of from 0 to 0.25.
        Assert.Equal((0.75f, 1), (row.Find("bar")!.Get<Bar>()!.Fill.AnchorMin.X, row.Find("bar")!.Get<Bar>()!.Fill.AnchorMax.X));
        // The margins follow the reading direction: 60 is kept free at the right and 20 at the
        // left, which leaves 220 - 60 - 20 = 140.
        row.Find("words")!.FillAsRead(60, after: 20);
        Assert.Equal("face 170 5 40 40 | words 20 0 140 50 | bar 10 10 80 30", Boxes(row));
    }

    [Fact]
    public void Rows_share_the_height_and_a_last_one_that_is_not_full_shares_its_width()
    {
        // The cell height of 0 makes the two rows share the height: (120 - 20) / 2 = 50. The lone
        // c then takes the whole width of the last row.
        var grid = Kit.Grid("grid", 2, 0, gap: 20).Set<Grid>(static g => (g.Rows, g.FillsLastRow) = (2, true))
            .At(Anchor.BottomLeft, 0, 0, 220, 120).With(Kit.Box("a"), Kit.Box("b"), Kit.Box("c"));
        Assert.Equal("a 0 70 100 50 | b 120 70 100 50 | c 0 0 220 50", Boxes(Show(grid)));
    }

    /// <summary>
    /// Two pages need 200 + 10 + 200 = 410. Below that the parts are stacked in their order: 50 +
    /// 10 + 100 + 10 + 30 = 200 high. From 410 on, the board has the left page and the others the
    /// right one, each page centred in height. At 610 a page is 300 wide, so its parts and the gaps
    /// between them grow by 300 / 200 = 1.5.
    /// </summary>
    [Theory]
    [InlineData(200, 200, "first 0 150 200 50 1 | board 0 40 200 100 1 | last 0 0 200 30 1")]
    [InlineData(410, 200, "first 210 95 200 50 1 | board 0 50 200 100 1 | last 210 55 200 30 1")]
    [InlineData(610, 200, "first 310 92 300 75 1.5 | board 0 25 300 150 1.5 | last 310 32 300 45 1.5")]
    public void A_page_opens_like_a_book_where_there_is_room_for_two(int width, int height, string expected)
    {
        var board = Kit.Box("board").Sized(0, 100);
        var spread = Show(Kit.Box("spread").At(Anchor.BottomLeft, 0, 0, width, height).And<Spread>(s => (s.Page, s.Gap, s.Left) = (200, 10, [board])).With(
            Kit.Box("first").Sized(0, 50), board, Kit.Box("last").Sized(0, 30)));
        Assert.Equal(expected, string.Join(" | ", Enumerable.Range(0, spread.ChildCount).Select(spread.Child).Select(static part =>
        {
            // Boxes leaves out the scale, which matters here, so the corner is worked out from the
            // centre and the scaled size. Floor settles halves such as 32.5 and 92.5 in the last
            // case.
            var (size, scale) = (part.Rect.Size * part.LocalScale.X, part.LocalScale.X);
            return FormattableString.Invariant(
                $"{part.Name} {MathF.Floor(part.LocalPosition.X - size.X / 2)} {MathF.Floor(part.LocalPosition.Y - size.Y / 2)} {size.X:0} {size.Y:0} {scale}");
        })));
    }

    [Fact]
    public void What_is_outermost_keeps_to_the_sides_of_a_wide_window()
    {
        var left = Kit.Box("left").At(Anchor.TopLeft, 10, 0, 50, 50).Outermost();
        var right = Kit.Box("right").At(Anchor.TopRight, -10, 0, 50, 50).Outermost();
        Show(Kit.Box("screen").Fill().With(left, right));
        // The canvas itself gets no wider than 960 at this height, as Windows shows, so at 2560
        // these boxes must lie beyond it, 1280 from the centre and not 480.
        foreach (var (width, edge) in ((int, float)[])[(720, 360), (2560, 1280)])
        {
            Screen.Resize(width, 1280);
            Loop.Frame();
            Assert.Equal((10 - edge, edge - 10), (left.LocalPosition.X, right.LocalPosition.X));
        }
    }

    /// <summary>
    /// In a wide window the picture and the drawer stand side by side, as large as possible. Buttons at the screen's edge then stay within their
    /// half.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, "picture 0 0 1 | drawer 0 -440 1 | button 360")]
    [InlineData(1280, 1280, "picture 0 0 1 | drawer 0 -440 1 | button 640")]
    [InlineData(2560, 1280, "picture -602 -280 1.4 | drawer 602 0 1.6 | button 360")]
    public void What_lies_above_and_below_stands_side_by_side_in_a_wide_window(int width, int height, string expected)
    {
        Screen.Resize(width, height);
        var button = Kit.Box("button").At(Anchor.Right, 0, 0, 52, 52).Outermost();
        var picture = Kit.Box("picture").Fill().InWide(Anchor.Left, 400, 1280).With(button);
        var drawer = Kit.Box("drawer").Wide(Anchor.Bottom, 0, 400).InWide(Anchor.Right);
        Show(Kit.Box("screen").Fill().With(picture, drawer));
        Assert.Equal(expected, FormattableString.Invariant($"{Told(picture)} | {Told(drawer)} | button {button.LocalPosition.X:0}"));

        // Tells the middle of a part whatever its pivot, so the drawer at the bottom reads -640 +
        // 200 = -440. In the wide case the picture is 280 too low on purpose: the middle of 400
        // and 1280 is 840, which is 200 above the centre at 640, and 200 * 1.4 = 280 brings that
        // stretch level with the window's middle.
        static string Told(GameObject part) => FormattableString.Invariant(
            $"{part.Name} {part.LocalPosition.X:0} {part.LocalPosition.Y + (0.5f - part.Rect.Pivot.Y) * part.Rect.Height * part.LocalScale.Y:0} {part.LocalScale.X}");
    }

    /// <summary>
    /// Window size, then the expected canvas size. The scale is the smaller of width / 720 and
    /// height / 1280: 360 x 780 gives 0.5 and so 720 x 1560. At 1920 x 1080 the height decides, and
    /// the canvas stops at a width of 960.
    /// </summary>
    public static TheoryData<int, int, float, float> Windows => new()
    {
        { 720, 960, 960, 1280 }, { 720, 1280, 720, 1280 }, { 360, 780, 720, 1560 }, { 1920, 1080, 960, 1280 },
    };

    [Theory]
    [MemberData(nameof(Windows))]
    public void The_design_area_is_whole_in_every_window(int width, int height, float canvasWidth, float canvasHeight)
    {
        Screen.Resize(width, height);
        var canvas = Scene.Add(Kit.Box("canvas").And<Engine.Canvas>());
        var design = canvas.Add(Kit.Box("design").At(Anchor.Centre, 0, 0, 720, 1280));
        Loop.Frame();
        Assert.Equal(new Vector2(canvasWidth, canvasHeight), canvas.Rect.Size);

        var place = canvas.Get<Engine.Canvas>()!.ToWindow;
        // The design area shares its centre with the canvas, so its own corner can be used as a
        // point of the canvas.
        var corner = Vector2.Transform(design.Rect.Rect.Max, place);
        Assert.True(corner.X <= width + 0.01f && corner.Y <= height + 0.01f, $"the upper right corner lies at {corner}");
        Assert.Equal(Vector2.Zero, design.Rect.ToLocal(new(width / 2f, height / 2f)));
    }

    [Fact]
    public void What_a_device_covers_at_its_edges_is_left_free()
    {
        Screen.Resize(720, 1480);
        (CanvasLayout.SafeTop, CanvasLayout.SafeBottom) = (60, 20);
        // The safe edges are static and would shift the canvases of later tests, so they are put
        // back even if the check fails. The canvas spans 20 to 1480 - 60 = 1420 pixels.
        try
        {
            var canvas = Scene.Add(Kit.Box("canvas").And<Engine.Canvas>());
            Loop.Frame();
            var place = canvas.Get<Engine.Canvas>()!.ToWindow;
            var box = canvas.Rect.Rect;
            Assert.Equal((20, 1420), (Vector2.Transform(box.Min, place).Y, Vector2.Transform(box.Max, place).Y));
        }
        finally { (CanvasLayout.SafeTop, CanvasLayout.SafeBottom) = (0, 0); }
    }

    [Fact]
    public void A_canvas_before_a_camera_fills_its_picture()
    {
        var camera = Scene.Add<Camera>("camera", c => (c.FieldOfViewDegrees, c.Near) = (40, 0.1f));
        (camera.Object.Position, camera.Object.Euler) = (new(5, 6, 7), new(20, 130, 0));
        var canvas = Scene.Add(Kit.Box("canvas").And<Engine.Canvas>(c => (c.Camera, c.PlaneDistance) = (camera, 50)));
        Loop.Frame();
        var corners = new Vector3[4];
        canvas.Rect.Corners(corners);
        // Dividing by W gives places in the camera's picture, where (1, 1) is the upper right
        // corner. Corner 2 landing there shows that the canvas reaches the picture's edge at its
        // distance of 50.
        var seen = Vector4.Transform(new Vector4(corners[2], 1), camera.View * camera.Lens(720 / 1280f));
        Assert.Equal((1, 1), (MathF.Round(seen.X / seen.W, 3), MathF.Round(seen.Y / seen.W, 3)));
    }

    [Fact]
    public void A_steady_screen_costs_no_memory()
    {
        var text = Kit.Text("distance", "").At(Anchor.Top, 0, 0, 300, 60);
        Show(Kit.Dialog("dialog", "Title", Hue.Blue, 600, 500, Kit.CloseButton(),
            Kit.Row("row").Wide(Anchor.Top, 0, 80).With(Kit.Button("go", Hue.Green, "Go", "coin")), text));
        var label = text.Get<Text>()!;
        // The first ride lets caches and buffers fill, so that only the steady state is measured.
        Ride();
        Assert.Equal(0, Garbage(Ride));

        void Ride()
        {
            for (int i = 0; i < 100; i++)
            {
                // The text differs in each frame, so the label has to be redrawn without any
                // allocation.
                label.Write($"{i + 1000} m");
                Loop.Frame();
            }
        }
    }
}
