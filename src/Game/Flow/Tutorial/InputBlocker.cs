namespace Trovano;

/// <summary>
/// Lets the player touch only one thing, and points at it with a finger. It runs after the camera, so that it knows where that thing is on
/// the screen.
/// </summary>
[Order(90)]
public sealed partial class InputBlocker : Component
{
    /// <summary>Half the size of the open area around a place in the world, in metres.</summary>
    const float HoleRadius = 7.5f;

    const float PlateMargin = 8;

    public UIRect? canvasRect, leftBlocker, rightBlocker, topBlocker, botBlocker, animalRing, alwaysPressable, tutorialFinger;
    public Colour blockerColor = Darkness;

    /// <summary>A light ground behind the button that is lifted above the dark mask. Dark letters could not be read without it.</summary>
    public UIRect? plate;

    LayoutGroup? lastLayoutGroup;
    FitSize? lastContentSizeFitter;
    int lastIndex;
    GameObject? lastTarget, lastTargetsParent, worldTarget;
    Vector3 worldOffset;
    float holeRadius;
    (Vector2 AnchorMin, Vector2 AnchorMax, Vector2 At, Vector2 Size) lastShape;
    Routine? bounce;

    /// <summary>The screen for which the control was laid out when it was lifted.</summary>
    (Vector2 Size, float Beside) liftedIn;

    /// <summary>
    /// Blocks everything except a place in the world. Four bands leave a hole around it, which follows the place while the camera moves.
    /// </summary>
    public void BlockInputExcept(GameObject target, Vector3 offset, bool showTutorialFinger, float radius = HoleRadius)
    {
        RestoreLastTarget();
        if (Camera.Main is null) return;
        // Must be shown first, because it finds its neighbours when it appears.
        Object.On = animalRing!.Object.On = true;
        plate!.Object.On = false;
        (worldTarget, worldOffset, holeRadius) = (target, offset, radius);
        Paint(Colour.Clear);
        CoverTheWindow();
        Surround();
        if (showTutorialFinger) ShowFinger(animalRing.AnchoredPosition);
    }

    public override void OnAfterUpdate()
    {
        // These guides belong to the zoo. If one starts while the player leaves it, or while visitors come in, it would block the whole screen there.
        if (GM.Instance.gameState is GameState.Game or GameState.Paused || ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.CRUISE })
        {
            TutorialTextBox.Hide("all");
            ReOpenInput();
            return;
        }
        // The thing that may be touched has disappeared. Without this the player could touch nothing at all.
        if (lastTarget is { Alive: false } or { Shown: false } || lastTargetsParent is { Alive: false }
            || worldTarget is { Alive: false } || lastTarget is null && worldTarget is null)
        {
            ReOpenInput();
            return;
        }
        CoverTheWindow();
        if (worldTarget is null)
        {
            FollowTheWindow();
            return;
        }
        Surround();
        pointedAt = animalRing!.AnchoredPosition;
    }

    /// <summary>
    /// In a window of another shape the control has another place. Where it was lifted to, nobody might see it, and nothing else can be pressed.
    /// </summary>
    void FollowTheWindow()
    {
        if (liftedIn == LaidOutFor || lastTarget is not { } control) return;
        bool pointed = tutorialFinger.Live is { Object.On: true };
        RestoreLastTarget();
        Object.Parent!.Rect.Rebuild();
        BlockInputExcept(control, pointed);
    }

    /// <summary>The screen for which everything is laid out now. It follows the window only at the end of a frame.</summary>
    (Vector2 Size, float Beside) LaidOutFor => (Object.Parent!.Rect.Size, Canvas.Of(Object)!.Beside);

    /// <summary>In a wide window the world is wider than the HUD, so the mask has to be wider too.</summary>
    void CoverTheWindow()
    {
        var stage = Object.Parent!.Rect;
        var beyond = new Vector2(stage.Height * Screen.Width / Screen.Height - stage.Width, 0);
        if (canvasRect!.SizeDelta != beyond) canvasRect.SizeDelta = beyond;
    }

    void Surround()
    {
        if (Camera.Main is not { } camera || canvasRect is not { } canvas || worldTarget.Live is not { } target) return;
        var place = target.Position + worldOffset;
        var toRight = ZooView.Across * holeRadius;
        float left = At(-toRight).X, right = At(toRight).X;
        float below = At(new(0, -holeRadius, 0)).Y, above = At(new(0, holeRadius, 0)).Y;
        leftBlocker!.AnchorMax = new(left, 1);
        rightBlocker!.AnchorMin = new(right, 0);
        topBlocker!.AnchorMin = new(0, above);
        botBlocker!.AnchorMax = new(1, below);

        Vector2 middle = new((left + right) / 2, (above + below) / 2);
        animalRing!.Object.Get<KeyPlace>()!.At = middle;
        animalRing.AnchoredPosition = new((middle.X - 0.5f) * canvas.Width, (middle.Y - 0.5f) * canvas.Height);
        animalRing.SizeDelta = new((right - left) * canvas.Width, (above - below) * canvas.Height);

        // On whole pixels. Otherwise a bright hairline shows where the dark parts meet.
        Vector2 At(Vector3 by)
        {
            var at = camera.ToViewport(place + by);
            return new(MathF.Round(at.X * Screen.Width) / Screen.Width, MathF.Round(at.Y * Screen.Height) / Screen.Height);
        }
    }

    /// <summary>Blocks everything except a control. The screen gets dark, and the control is lifted above the darkness.</summary>
    public void BlockInputExcept(GameObject target, bool showTutorialFinger)
    {
        RestoreLastTarget();
        Object.On = true;
        (lastTarget, lastTargetsParent, lastIndex) = (target, target.Parent, target.SiblingIndex);
        liftedIn = LaidOutFor;
        if (target.Get<LayoutElement>() is not { Enabled: true, Ignored: true }) HoldPlaceOf(target);
        leftBlocker!.AnchorMax = Vector2.One;
        Paint(blockerColor);
        animalRing!.Object.On = false;
        var layer = alwaysPressable!.Object;
        layer.On = true;
        Lift(target, layer);
        CoverTheWindow();
        var size = target.Rect.Size * layer.LocalScale.X;
        (plate!.Object.On, plate.AnchoredPosition, plate.SizeDelta) = (true, MiddleOf(target), size + new Vector2(2 * PlateMargin));
        Object.SiblingIndex = int.MaxValue;
        layer.SiblingIndex = int.MaxValue;
        TutorialController.Instance.tutorialTextBox.Live?.Object.SiblingIndex = int.MaxValue;
        if (showTutorialFinger) ShowFinger(MiddleOf(target), size.X);
    }

    /// <summary>Moves the control into the layer above the mask. It keeps the size that its row has given it.</summary>
    void Lift(GameObject target, GameObject layer)
    {
        var (rect, at) = (target.Rect, target.Position);
        lastShape = (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition, rect.SizeDelta);
        var size = rect.Size;
        // In a wide window some parts of a screen are enlarged. The layer is then, too, and not the control: that changes its own size when it is pressed.
        layer.LocalScale = new(target.Parent!.LossyScale.X / layer.Parent!.LossyScale.X);
        target.SetParent(layer, keepWorld: false);
        target.SiblingIndex = 0;
        rect.AnchorMin = rect.AnchorMax = new(0.5f);
        rect.SizeDelta = size;
        var place = layer.ToLocal(at);
        rect.AnchoredPosition = new(place.X, place.Y);
        // Otherwise its position would still be the old one until the next layout.
        layer.Rect.Rebuild();
    }

    /// <summary>Switches off the layout of the control's row, so that the others don't close the gap.</summary>
    void HoldPlaceOf(GameObject target)
    {
        if (target.Parent?.Get<LayoutGroup>() is not { Enabled: true } row) return;
        lastLayoutGroup = row;
        row.Enabled = false;
        if (target.Parent.Get<FitSize>() is not { Enabled: true } fitter) return;
        lastContentSizeFitter = fitter;
        fitter.Enabled = false;
    }

    void Paint(Colour colour) => leftBlocker!.Object.Get<Graphic>()!.Colour = colour;

    public void ReOpenInput()
    {
        Object.On = false;
        // For a place on the deck scrolling was blocked too.
        CameraTargetZoo.Existing?.zooScrollingFrozen = false;
        RestoreLastTarget();
        HideFinger();
    }

    public void RestoreLastTarget()
    {
        if (lastTarget.Live is { } target && lastTargetsParent.Live is { } parent)
        {
            target.SetParent(parent, keepWorld: false);
            target.SiblingIndex = lastIndex;
            var rect = target.Rect;
            (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition, rect.SizeDelta) = lastShape;
            lastLayoutGroup.Live?.Enabled = true;
            lastContentSizeFitter.Live?.Enabled = true;
        }
        // Its row has been made anew meanwhile, so nobody else would remove this control.
        else lastTarget.Live?.Destroy();
        (lastTarget, lastTargetsParent, lastLayoutGroup, lastContentSizeFitter, worldTarget) = (null, null, null, null, null);
    }
}
