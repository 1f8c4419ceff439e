namespace Engine;

/// <summary>Photographs a model: it stands before a camera, far from everything else, and its picture gets an outline.</summary>
static class PortraitStudio
{
    /// <summary>Where the model stands: far below the world, where no other camera looks.</summary>
    static readonly Vector3 place = new(0, -4000, 0);

    const float FieldOfView = 24;

    static readonly HashSet<Joint> head = [Joint.Head, Joint.Jaw, Joint.EarLeft, Joint.EarRight];

    /// <summary>Light from beside the camera, and bright shade: the portrait stands among icons, which have no dark sides.</summary>
    static readonly Lighting light = new()
    {
        SunDirection = new(0.1f, 0.62f, 0.78f),
        SunPower = 1.15f,
        SkyLight = Colour.Hex("#dcd8f8"),
        SkyLightPower = 0.85f,
        GroundLight = Colour.Hex("#f0d4bc"),
        GroundLightPower = 0.75f,
    };

    public static void Draw(IPainter painter, GameObject model, PortraitView view, Texture into) => Sit(painter, model, view, into, painter.Draw);

    /// <summary>Draws the portrait and returns its pixels.</summary>
    public static Picture Photograph(IPainter painter, GameObject model, PortraitView view)
    {
        Picture? photo = null;
        Sit(painter, model, view, new(view.Pixels, view.Pixels), page => photo = painter.Photograph(page, view.Pixels, view.Pixels));
        return photo!;
    }

    static void Sit(IPainter painter, GameObject model, PortraitView view, Texture into, Action<Camera> drawPage)
    {
        var plain = new Texture(into.Width, into.Height);
        var studio = Scene.Add(new GameObject("studio"));
        studio.Position = place;
        try
        {
            studio.Add(model);
            bool isHead = view.HeadOnly && HasHead(model);
            var camera = Camera(studio, model, view, plain);
            camera.Light = light;
            painter.Draw(camera);
            model.DestroyNow();
            drawPage(Page(studio, plain, into, view.Outline, isHead));
        }
        finally
        {
            studio.DestroyNow();
            plain.Release();
        }
    }

    static Camera Camera(GameObject studio, GameObject model, PortraitView view, Texture into)
    {
        var eye = studio.Add(new GameObject("camera"));
        var turn = Angles.FromEuler(view.Pitch, view.Yaw + 180, 0);
        var (centre, halfSize) = Subject(model, turn, view.HeadOnly);
        float far = halfSize * view.Room / MathF.Tan(FieldOfView / 2 * Angles.ToRadians);
        eye.Rotation = turn;
        eye.Position = centre - eye.Forward * far;
        return eye.Add<Camera>(c => (c.Target, c.Clear, c.Background, c.FieldOfViewDegrees, c.Near, c.Far) =
            (into, ClearMode.Colour, Colour.Clear, FieldOfView, far * 0.1f, far * 4));
    }

    /// <summary>The middle of what the portrait shows, and half of its width or height as the camera sees it, whichever is greater.</summary>
    internal static (Vector3 Centre, float HalfSize) Subject(GameObject model, Quaternion turn, bool headOnly)
    {
        headOnly &= HasHead(model);
        var seen = Bounds.Empty;
        var toCamera = Quaternion.Inverse(turn);
        foreach (var part in model.All<MeshRenderer>())
            foreach (ref readonly var corner in (part.Mesh?.Vertices ?? []).AsSpan())
                if (!headOnly || head.Contains((Joint)corner.JointA)) seen = seen.With(Vector3.Transform(part.Object.ToWorld(corner.Position), toCamera));
        return (Vector3.Transform(seen.Centre, turn), MathF.Max(seen.Size.X, seen.Size.Y) / 2);
    }

    /// <summary>Whether the model has a head of its own. A fish has none: it is all one piece.</summary>
    static bool HasHead(GameObject model) =>
        model.All<MeshRenderer>().Exists(static part => Array.Exists(part.Mesh?.Vertices ?? [], static corner => head.Contains((Joint)corner.JointA)));

    static Camera Page(GameObject studio, Texture model, Texture into, float outline, bool isHead)
    {
        var camera = studio.Add(new GameObject("page camera")).Add<Camera>(c => (c.Target, c.Clear, c.Background, c.Sees, c.Orthographic) =
            (into, ClearMode.Colour, Colour.Clear, Layers.None, true));
        studio.Add(Kit.Box("page").And<Canvas>(c => (c.Camera, c.Design) = (camera, new(100, 100))).With(
            Kit.Box("portrait").Fill().And<OutlinedPicture>(p => (p.Texture, p.Width, p.LeadsOut) = (model, outline, isHead))));
        return camera;
    }
}
