namespace Trovano;

/// <summary>
/// For players who use the keyboard: marks the pen in the middle of the window as a button. The keys to the sides move the camera along the
/// ship.
/// </summary>
sealed class PenByKeys : WorldButton
{
    /// <summary>The frame stands a little inside the fence, so that it doesn't overlap the neighbours.</summary>
    const float Inside = 0.7f;

    public override void OnAfterUpdate()
    {
        var pen = InTheMiddle();
        if (Interactable != pen is not null) Interactable = pen is not null;
        if (pen is not null) Surround(pen, Camera.Main!);
    }

    static ZooEnclosureSection? InTheMiddle()
    {
        if (!Input.ByKeys || Camera.Main is not { } eye || Scene.First<KeyPlace>() is not null) return null;
        if (ZooAirshipManager.Instance.GetAirship() is not { currentState: ZooAirshipState.INTERACTABLE } ship || ship.selectedEnclosure.Alive) return null;
        ZooEnclosureSection? best = null;
        float least = float.MaxValue;
        for (var pen = ship.FirstEnclosure; pen is not null; pen = pen.nextEnclosure)
        {
            var seen = eye.ToViewport(pen.centerPosition);
            float distance = Vector2.Distance(seen.AsVector2(), new(0.5f));
            if (seen.Z <= 0 || distance >= least) continue;
            (best, least) = (pen, distance);
        }
        return best;
    }

    void Surround(ZooEnclosureSection pen, Camera eye)
    {
        Vector2 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, -1), (1, 1)])
        {
            var corner = pen.centerPosition + ZooEnclosureSection.Half * Inside * new Vector3(pen.isBig ? 2 * x : x, 0, z);
            var at = Object.Parent!.Rect.ToLocal(eye.ToScreen(corner).AsVector2());
            (least, most) = (Vector2.Min(least, at), Vector2.Max(most, at));
        }
        Object.Rect.AnchoredPosition = (least + most) / 2;
        Object.Rect.SetSize(most.X - least.X, most.Y - least.Y);
    }

    public override bool StepsAside(bool right)
    {
        var eye = CameraTargetZoo.Instance;
        // Whoever holds the key to look along the ship stays at its end. Only the next press leads on to the buttons there.
        if (!eye.CanGoOn(toBow: !right)) return !Input.KeyDown(right ? Key.Right : Key.Left);
        eye.OnWheel(right ? -1 : 1);
        return true;
    }
}
